import { expect, test } from "vitest";
import { memberAction } from "./memberStatus";

test.each([
  [0, "2001", undefined],
  [1, "2001", "立即开通 /pages/home/product-details/product-details?id=2001"],
  [1, "", "立即开通 /pages/example/index"],
  [2, "2001", "去完成 /pages/example/index top"],
  [3, "2001", "立即续费 /pages/my/membership-renewal/membership-renewal"],
] as const)("button %i with product %j", (showButtonType, productId, expected) => {
  const action = memberAction({ showButtonType, productId });
  const shown = action && [action.text, action.url, action.isTopWanted && "top"];
  expect(shown?.filter(Boolean).join(" ")).toBe(expected);
});
