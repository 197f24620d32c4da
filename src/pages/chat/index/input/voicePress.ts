import type { Recording } from "@/platform/phone";

const LONGEST_S = 60;
const PAUSE_MS = 500;

export interface VoicePressState {
  isRecording: boolean;
  /** Letting go now throws the recording away. */
  willStop: boolean;
}

interface Surroundings {
  /** Opens the microphone, which may ask the user first. */
  start(): Promise<Recording>;
  /** How far up the finger slides to throw a recording away, in px. */
  slideLimit(): number;
  changed(state: VoicePressState): void;
  recorded(path: string, seconds: number): void;
  tooShort(): void;
  failed(failure: unknown): void;
}

interface Finger {
  /** Where it came. */
  y: number;
  isCancelled?: boolean;
  /** Told when it leaves, or its lifting would close what explains it. */
  failure?: unknown;
}

/** Records for as long as a finger rests on the button, a minute at most. */
export function createVoicePress(around: Surroundings) {
  /** The one that is down. */
  let finger: Finger | undefined;
  let recording: Recording | undefined;
  let willStop = false;
  let seconds = 0;
  let counting: ReturnType<typeof setInterval>;
  let restsUntil = 0;

  const tell = () => around.changed({ isRecording: recording !== undefined, willStop });

  async function begin(y: number) {
    if (finger || recording || Date.now() < restsUntil) return;
    const own: Finger = { y };
    finger = own;
    willStop = false;
    try {
      const started = await around.start();
      if (finger === own) return count(started);
      // It has left meanwhile, perhaps to answer what the phone asked.
      started.drop();
      if (!own.isCancelled) around.tooShort();
    } catch (failure) {
      if (finger === own) own.failure = failure;
      else around.failed(failure);
    }
  }

  function count(started: Recording) {
    recording = started;
    seconds = 0;
    started.onInterrupted(cancel);
    counting = setInterval(() => {
      if (seconds < LONGEST_S) seconds += 1;
      else void end();
    }, 1000);
    tell();
  }

  function move(y: number) {
    if (!finger || !recording) return;
    willStop = finger.y - y >= around.slideLimit();
    tell();
  }

  async function end() {
    const failure = finger?.failure;
    finger = undefined;
    if (failure) around.failed(failure);
    const ended = recording;
    if (!ended) return;
    const isKept = !willStop && seconds > 0;
    const isShort = !willStop && seconds === 0;
    recording = undefined;
    willStop = false;
    clearInterval(counting);
    restsUntil = Date.now() + PAUSE_MS;
    tell();
    if (isShort) around.tooShort();
    if (!isKept) return ended.drop();
    const length = seconds;
    try {
      around.recorded(await ended.stop(), length);
    } catch (failure) {
      around.failed(failure);
    }
  }

  /** A call comes in, or the page goes: nothing is sent. */
  function cancel() {
    if (finger) finger.isCancelled = true;
    willStop = true;
    void end();
  }

  return { begin, move, end, cancel };
}
