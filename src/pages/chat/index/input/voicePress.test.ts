import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { createVoicePress } from "./voicePress";

const log: unknown[] = [];
let interrupt = () => {};
let open: (() => void) | undefined;
const recording = {
  stop: async () => "/voice.mp3",
  drop: () => void log.push("dropped"),
  onInterrupted: (listener: () => void) => {
    interrupt = listener;
    return () => {};
  },
};
const press = () =>
  createVoicePress({
    start: () =>
      open
        ? new Promise((resolve) => (open = () => resolve(recording)))
        : Promise.resolve(recording),
    slideLimit: () => 50,
    changed: () => {},
    recorded: (path, seconds) => log.push([path, seconds]),
    tooShort: () => log.push("short"),
    failed: () => log.push("failed"),
  });
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  vi.useFakeTimers();
  log.length = 0;
  open = undefined;
});
afterEach(() => vi.useRealTimers());

test.each([
  [500, ["short", "dropped"]],
  [1900, [["/voice.mp3", 1]]],
  [61_000, [["/voice.mp3", 60]]],
])("a press of %d ms leaves %j", async (ms, left) => {
  const voice = press();
  await voice.begin(300);
  await pass(ms);
  await voice.end();
  expect(log).toEqual(left);
});

test("a finger that slides up throws the recording away, unless it comes back", async () => {
  const voice = press();
  await voice.begin(300);
  await pass(2000);
  voice.move(250);
  voice.move(251);
  await voice.end();
  expect(log).toEqual([["/voice.mp3", 2]]);

  await voice.begin(300); // too soon after the last one
  await pass(500);
  await voice.begin(300);
  await pass(2000);
  voice.move(250);
  await voice.end();
  expect(log).toEqual([["/voice.mp3", 2], "dropped"]);
});

test("a call, and a finger that leaves before the recorder has started, send nothing", async () => {
  const voice = press();
  await voice.begin(300);
  await pass(3000);
  interrupt();
  await pass(1000);
  open = () => {};
  void voice.begin(300);
  await voice.end();
  open();
  await pass(70_000);
  expect(log).toEqual(["dropped", "dropped", "short"]);
});
