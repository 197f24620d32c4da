import { expect, test } from "vitest";
import { keepsBuyer, pageAfter } from "./afterPayment";

test.each([
  [0, 1, 0, "confirm-dietitian"],
  [0, 1, null, "confirm-dietitian"],
  [0, 1, 1, "example/index"],
  [0, 1, true, "example/index"],
  [1, 1, 0, "chat/index"],
  [3, 2, 0, "example/index"],
  [2, 4, 0, "stays"],
  [0, 0, 0, "stays"],
])("type %i of big type %i, with a dietitian %s: %s", (orderType, orderBigType, bound, target) => {
  const order = { orderType, orderBigType, isBindDietitian: bound };
  expect(keepsBuyer(order) ? "stays" : pageAfter(order)).toContain(target);
});
