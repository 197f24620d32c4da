import { expect, test } from "vitest";
import type { ProxyOrder } from "@/types/boughtMembership";
import { blocksOf, isWaiting } from "./activation";

test.each([
  [1, 0, true, []],
  [1, 1, false, ["已激活"]],
  [1, 2, false, ["已过期"]],
  [0, 0, false, ["已停用"]],
  [0, 1, false, ["已激活", "已停用"]],
  [7, 9, false, []],
])("status %i and activation %i", (status, activeState, waits, states) => {
  const order = { status, activeState } as ProxyOrder;
  expect(isWaiting(order)).toBe(waits);
  expect(blocksOf(order).map(({ state }) => state)).toEqual(states);
});
