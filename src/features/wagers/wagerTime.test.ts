import { expect, test } from "vitest";
import { timeText } from "./wagerTime";

test.each([
  [108_000_000, "1天06时0分0秒"],
  [108_000_000 - 1004, "1天05时59分59秒"],
  [45_296_000, "0天12时34分56秒"],
  [-5, "0天00时0分0秒"],
])("%d ms read %s", (ms, text) => {
  expect(timeText(ms)).toBe(text);
});
