import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { createTimedTake, idle, type TakeState } from "./timedTake";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function setUp() {
  let interrupt = () => {};
  const recording = {
    stop: vi.fn(async () => "voice.mp3"),
    drop: vi.fn(),
    onInterrupted: (listener: () => void) => ((interrupt = listener), () => {}),
  };
  const start = vi.fn(async () => recording);
  const recorded = vi.fn();
  const failed = vi.fn();
  let state: TakeState = idle;
  const take = createTimedTake({ start, changed: (now) => (state = now), recorded, failed });
  const pass = (seconds: number) => vi.advanceTimersByTimeAsync(1000 * seconds);
  return {
    ...{ take, start, recording, recorded, failed, pass },
    state: () => state,
    interrupt: () => interrupt(),
  };
}

test("it counts 3, 2, 1, 0, records, and ends by itself after 30 seconds", async () => {
  const { take, start, recorded, pass, state } = setUp();
  take.begin();
  const counted = [];
  for (let second = 0; second < 4; second++) {
    counted.push(state().countDown);
    expect(start).not.toHaveBeenCalled();
    await pass(1);
  }
  expect(counted).toEqual([3, 2, 1, 0]);
  expect(start).toHaveBeenCalledOnce();

  await pass(30);
  expect(state()).toEqual({ isActive: true, countDown: 0, duration: 30 });
  await pass(1);
  expect(recorded).toHaveBeenCalledExactlyOnceWith("voice.mp3");
  expect(state()).toEqual(idle);
});

test("a stop in the countdown records nothing", async () => {
  const { take, start, recorded, pass, state } = setUp();
  take.begin();
  await pass(2);
  await take.stop();
  await pass(10);
  expect(start).not.toHaveBeenCalled();
  expect(recorded).not.toHaveBeenCalled();
  expect(state()).toEqual(idle);
});

test("while the phone still asks for the microphone, no time runs, and leaving closes it", async () => {
  const { take, start, recording, recorded, pass, state } = setUp();
  let allow = () => {};
  start.mockReturnValue(new Promise((resolve) => (allow = () => resolve(recording))));
  take.begin();
  await pass(20);
  expect(state().duration).toBe(0);
  take.drop();
  allow();
  await pass(1);
  expect(recording.drop).toHaveBeenCalledOnce();
  expect(recorded).not.toHaveBeenCalled();
});

test("a refused microphone ends it", async () => {
  const { take, start, failed, pass, state } = setUp();
  start.mockRejectedValue(new Error("refused"));
  take.begin();
  await pass(5);
  expect(failed).toHaveBeenCalledOnce();
  expect(state()).toEqual(idle);
});

test("two taps on stop give one recording, as does a call that comes in; a drop gives none", async () => {
  const { take, recording, recorded, interrupt, pass } = setUp();
  take.begin();
  await pass(6);
  await Promise.all([take.stop(), take.stop()]);
  expect(recorded).toHaveBeenCalledTimes(1);

  take.begin();
  await pass(6);
  interrupt();
  await pass(0);
  expect(recorded).toHaveBeenCalledTimes(2);

  take.begin();
  await pass(6);
  take.drop();
  await pass(40);
  expect(recording.drop).toHaveBeenCalledOnce();
  expect(recorded).toHaveBeenCalledTimes(2);
});
