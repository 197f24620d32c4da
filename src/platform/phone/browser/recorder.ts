import { createEventBus } from "../../events";
import { PhoneFailure, type Recording, type RecorderService } from "../phone";
import { endStream, openStream as askBrowser } from "./capture";
import { storeFile } from "./files";
import voiceTapUrl from "./voiceTap.js?url&no-inline";

export const browserRecorder = (openStream = askBrowser): RecorderService => ({
  async start() {
    const context = new AudioContext();
    try {
      const encoder = await loadEncoder(context);
      return record(await openStream({ audio: true }), context, encoder);
    } catch (failure) {
      void context.close();
      throw failure;
    }
  },
});

/** All that comes over the line is there before the microphone opens. */
async function loadEncoder(context: AudioContext) {
  try {
    const [{ createVoiceEncoder }] = await Promise.all([
      import("./mp3"),
      context.audioWorklet.addModule(voiceTapUrl),
    ]);
    return await createVoiceEncoder(context.sampleRate);
  } catch {
    throw new PhoneFailure("录音功能加载失败");
  }
}

function record(
  stream: MediaStream,
  context: AudioContext,
  encoder: Awaited<ReturnType<typeof loadEncoder>>,
): Recording {
  const events = createEventBus<{ interrupted: void }>();
  const tap = new AudioWorkletNode(context, "voice-tap", {
    channelCount: 1,
    channelCountMode: "explicit",
  });
  tap.port.onmessage = ({ data }) => encoder.add(data);
  context.createMediaStreamSource(stream).connect(tap).connect(context.destination);
  void context.resume();

  function end() {
    tap.port.onmessage = null;
    endStream(stream);
    if (context.state !== "closed") void context.close();
  }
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
      return (file ??= storeFile(encoder.finish(), "voice"));
    },
    drop: end,
    onInterrupted: (listener) => events.on("interrupted", listener),
  };
}
