/*
 * Records the microphone as an mp3 while the sound comes in. The samples run from the stream
 * through the voice-tap worklet, whose messages feed the encoder; stopping closes the microphone
 * and stores the finished file. Stopping, dropping and an interruption all share one `end`.
 */
import { createEventBus } from "../../events";
import { PhoneFailure, type Recording, type RecorderService } from "../phone";
import { endStream, openStream as askBrowser } from "./capture";
import { storeFile } from "./files";
import type { VoiceEncoder } from "./mp3";
import voiceTapUrl from "./voiceTap.js?url&no-inline";

export const browserRecorder = (openStream = askBrowser): RecorderService => ({
  async start() {
    const notLoaded = () => new PhoneFailure("录音功能加载失败");
    // Comes over the line, so it is fetched before the microphone opens.
    const { createVoiceEncoder } = await import("./mp3").catch(() => {
      throw notLoaded();
    });
    const stream = await openStream({ audio: true });
    try {
      // The `await` matters: without it a rejection would pass by the catch and leave the
      // microphone open.
      return await record(stream, createVoiceEncoder);
    } catch {
      endStream(stream);
      throw notLoaded();
    }
  },
});

async function record(
  stream: MediaStream,
  createEncoder: (sampleRate: number) => Promise<VoiceEncoder>,
): Promise<Recording> {
  // Made only now, since an opening microphone can change the phone's sample rate.
  const context = new AudioContext();
  // The module registers "voice-tap", so it must be loaded before a node of that name is made.
  await context.audioWorklet.addModule(voiceTapUrl);
  const encoder = await createEncoder(context.sampleRate);
  const events = createEventBus<{ interrupted: void }>();
  const tap = new AudioWorkletNode(context, "voice-tap", {
    channelCount: 1,
    channelCountMode: "explicit",
  });
  tap.port.onmessage = ({ data }) => encoder.add(data);
  // The tap writes nothing to its output, so the link to the speaker stays silent; it makes the
  // tap part of the graph that is played.
  context.createMediaStreamSource(stream).connect(tap).connect(context.destination);
  void context.resume();

  // May run more than once, for instance on a drop after an interruption. Closing a closed context
  // would reject, hence the check.
  function end() {
    tap.port.onmessage = null;
    endStream(stream);
    if (context.state !== "closed") void context.close();
  }
  // A track tells "ended" when something else ends it, not when `stop()` is called on it, so a
  // normal stop is no interruption.
  for (const track of stream.getTracks()) {
    track.addEventListener("ended", () => {
      end();
      events.emit("interrupted", undefined);
    });
  }
  let file: Promise<string> | undefined;
  return {
    async stop() {
      end();
      // The encoder can finish only once, so a second stop gets the same promise.
      return (file ??= storeFile(encoder.finish(), "voice"));
    },
    drop: end,
    onInterrupted: (listener) => events.on("interrupted", listener),
  };
}
