import { expect, test } from "vitest";
import type { Dynamic } from "@/types/dynamic";
import { postDay } from "./postDay";

test.each([
  ["2026-12-31 08:05:00", "12-31"],
  ["", ""],
  [undefined, ""],
])("a post of %s shows %j", (createTime, day) => {
  expect(postDay({ createTime } as Dynamic)).toBe(day);
});
