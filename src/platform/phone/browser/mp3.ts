import { createMp3Encoder } from "wasm-media-encoders";

/** Enough for a voice, at half a megabyte a minute. */
const BIT_RATE = 64;

export type VoiceEncoder = Awaited<ReturnType<typeof createVoiceEncoder>>;

/** Turns the samples of one channel into an mp3 file, piece by piece. */
export async function createVoiceEncoder(sampleRate: number) {
  const encoder = await createMp3Encoder();
  encoder.configure({ channels: 1, sampleRate, bitrate: BIT_RATE, outputSampleRate: 44100 });
  const pieces: Uint8Array<ArrayBuffer>[] = [];
  return {
    // The encoder uses the place of what it gives again.
    add: (samples: Float32Array) => void pieces.push(new Uint8Array(encoder.encode([samples]))),
    finish() {
      pieces.push(new Uint8Array(encoder.finalize()));
      return new Blob(pieces, { type: "audio/mpeg" });
    },
  };
}
