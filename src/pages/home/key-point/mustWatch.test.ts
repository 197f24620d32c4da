import { expect, test } from "vitest";
import { createMustWatch } from "./mustWatch";

const DURATION = 60;

function watchTo(second: number) {
  const video = createMustWatch();
  for (let now = 0; now <= second; now++) video.progress(now + 0.4, DURATION);
  return video;
}

test.each<[number, number, ReturnType<ReturnType<typeof createMustWatch>["progress"]>, number]>([
  [10, 40, "back", 10],
  [10, 13, "back", 10],
  [10, 12.9, "on", 12],
  [10, 3, "on", 3],
  [58, 59.9, "on", 59],
  [59, 60, "watched", 60],
])("from %d s to %d s: %s", (from, to, answer, lastTime) => {
  const video = watchTo(from);
  expect(video.progress(to, DURATION)).toBe(answer);
  expect(video.lastTime).toBe(lastTime);
});

test("the end counts for who has come near it by watching", () => {
  expect(watchTo(56).end(DURATION)).toBe("watched");
  expect(watchTo(55).end(DURATION)).toBe("back");

  const dragged = watchTo(57);
  expect(dragged.progress(DURATION, DURATION)).toBe("back");
  expect(dragged.end(DURATION)).toBe("back");
  dragged.progress(57, DURATION);
  expect(dragged.end(DURATION)).toBe("watched");
});
