/** Hands the sound of a microphone on, in pieces of a fortieth of a second. */
const PIECE = 1024;

class VoiceTap extends AudioWorkletProcessor {
  piece = new Float32Array(PIECE);
  filled = 0;

  process([[samples] = []]) {
    if (samples) {
      this.piece.set(samples, this.filled);
      this.filled += samples.length;
    }
    if (this.filled === PIECE) {
      this.port.postMessage(this.piece);
      this.filled = 0;
    }
    return true;
  }
}
registerProcessor("voice-tap", VoiceTap);
