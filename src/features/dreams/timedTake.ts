import type { Recording } from "@/platform/phone";

const COUNTDOWN_S = 3;
const LONGEST_S = 30;

export interface TakeState {
  /** From the tap until the recording is there, or is given up. */
  isActive: boolean;
  /** Seconds left before the recording starts. */
  countDown: number;
  /** Whole seconds recorded. */
  duration: number;
}

export const idle: TakeState = { isActive: false, countDown: 0, duration: 0 };

interface Surroundings {
  /** Opens the microphone or the camera, which may ask the user first. */
  start(): Promise<Recording>;
  changed(state: TakeState): void;
  recorded(path: string): void;
  failed(failure: unknown): void;
}

/** Counts down, then records for half a minute at most. */
export function createTimedTake({ start, changed, recorded, failed }: Surroundings) {
  /** The take under way. */
  let current: { recording?: Recording; isEnding?: boolean } | undefined;
  let state = idle;
  let ticking: ReturnType<typeof setInterval>;

  const tell = (change: Partial<TakeState>) => changed((state = { ...state, ...change }));

  function everySecond(tick: () => void) {
    clearInterval(ticking);
    ticking = setInterval(tick, 1000);
  }
  function end() {
    clearInterval(ticking);
    current = undefined;
    tell(idle);
  }

  function begin() {
    drop();
    const take = (current = {});
    tell({ isActive: true, countDown: COUNTDOWN_S });
    everySecond(() => {
      if (state.countDown > 0) return tell({ countDown: state.countDown - 1 });
      clearInterval(ticking);
      void record(take);
    });
  }

  async function record(take: NonNullable<typeof current>) {
    try {
      const recording = await start();
      if (take !== current) return recording.drop();
      take.recording = recording;
      recording.onInterrupted(stop);
      everySecond(() => {
        if (state.duration < LONGEST_S) tell({ duration: state.duration + 1 });
        else void stop();
      });
    } catch (failure) {
      if (take !== current) return;
      end();
      failed(failure);
    }
  }

  /** Keeps what has been recorded, if anything has. */
  async function stop() {
    const take = current;
    if (!take?.recording) return end();
    if (take.isEnding) return;
    take.isEnding = true;
    clearInterval(ticking);
    try {
      const path = await take.recording.stop();
      if (take !== current) return;
      end();
      recorded(path);
    } catch (failure) {
      if (take !== current) return;
      end();
      failed(failure);
    }
  }

  /** Keeps nothing. */
  function drop() {
    current?.recording?.drop();
    end();
  }

  return { begin, stop, drop };
}
