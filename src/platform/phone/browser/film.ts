/*
 * Records a stream into memory and stores it as one file when `stop` is called. Every way to end
 * leads through `end`, but only a lost track or the signal also emits "interrupted". `hasEnded`
 * marks the point where the pieces are complete and the microphone can be released.
 */
import { createEventBus } from "../../events";
import type { Recording } from "../phone";
import { storeFile } from "./files";

/** Older phones film in the other format. */
const formats = ["video/mp4", "video/webm"];

/** Records until it is stopped, dropped, or one of the tracks or the signal ends. Throws if it can't. */
export function film(
  stream: MediaStream,
  { bitRate, signal }: { bitRate?: number; signal: AbortSignal },
): Recording {
  // A signal that has already aborted would not call a listener added later.
  signal.throwIfAborted();
  const type = formats.find((format) => MediaRecorder.isTypeSupported(format));
  const recorder = new MediaRecorder(stream, { mimeType: type, videoBitsPerSecond: bitRate });
  const events = createEventBus<{ interrupted: void }>();
  const pieces: Blob[] = [];
  const end = () => {
    if (recorder.state !== "inactive") recorder.stop();
  };
  const interrupt = () => {
    if (recorder.state === "inactive") return;
    end();
    events.emit("interrupted", undefined);
  };
  signal.addEventListener("abort", interrupt);
  for (const track of stream.getTracks()) track.addEventListener("ended", interrupt);

  const hasEnded = new Promise<void>((resolve) => (recorder.onstop = () => resolve()));
  recorder.ondataavailable = ({ data }) => pieces.push(data);
  // The video track is left running, as the camera's preview still shows it.
  void hasEnded.then(() => {
    for (const track of stream.getAudioTracks()) track.stop();
  });
  recorder.start();

  return {
    async stop() {
      end();
      // After an interruption this has already resolved, so what was filmed until then can still
      // be stored.
      await hasEnded;
      return storeFile(new Blob(pieces, { type }), "film");
    },
    drop: end,
    onInterrupted: (listener) => events.on("interrupted", listener),
  };
}
