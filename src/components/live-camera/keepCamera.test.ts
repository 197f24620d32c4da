/*
 * Plays a camera that is missing, lost, refused or late, and reads the news that `keepCamera`
 * gives from the list `tell`. Fake timers stand in for the pause between attempts.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { PhoneFailure, REFUSED, type OpenCamera } from "@/platform/phone";
import { keepCamera } from "./keepCamera";

let tell: string[];
let loseIt: () => void;
const close = vi.fn();
const opened = {
  close,
  // Keeps the listener, so that a test can take the camera away whenever it likes.
  onLost: (listener: () => void) => (loseIt = listener),
} as Partial<OpenCamera> as OpenCamera;
const open = vi.fn(async () => opened);

const keep = () =>
  keepCamera(open, {
    onReady: () => tell.push("ready"),
    onLost: () => tell.push("lost"),
    onFailure: ({ message }) => tell.push(message),
  });

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  tell = [];
});
afterEach(() => vi.useRealTimers());

test("what is missing or lost is tried again, what was refused only at the next start", async () => {
  open.mockRejectedValueOnce(new PhoneFailure("missing"));
  const kept = keep();
  kept.start();
  // Exactly one retry pause: the first attempt fails, the second gets the default camera.
  await vi.advanceTimersByTimeAsync(2500);
  loseIt();
  open.mockRejectedValueOnce(new PhoneFailure("refused", REFUSED));
  // The retry after the loss is refused, and the rest of the minute must bring no further attempt.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(tell).toEqual(["missing", "ready", "lost", "refused"]);

  kept.start();
  await vi.advanceTimersByTimeAsync(0);
  expect(tell.at(-1)).toBe("ready");
});

test("a camera that opens after the stop, as after a long question, is closed at once", async () => {
  let answer: (camera: OpenCamera) => void = () => {};
  open.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const kept = keep();
  kept.start();
  // An attempt is still waiting for its answer, so the second start opens nothing.
  kept.start();
  expect(open).toHaveBeenCalledTimes(1);
  // Stopping makes the attempt outdated; its camera is closed on arrival and no news is told.
  kept.stop();
  answer(opened);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(close).toHaveBeenCalledTimes(1);
  expect(tell).toEqual([]);
});
