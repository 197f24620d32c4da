import { expect, test } from "vitest";
import { stepIcon } from "./stepIcon";

test.each([
  ["快递员已揽收，签收后请评价", 0, "lanshou_1"],
  ["正在派件", 0, "paisong_1"],
  ["正在派件", 1, "paisong_0"],
  ["已签收", 0, "yilingqu_1"],
  ["已确认收货", 2, "yilingqu_0"],
])("%s at place %i has the picture %s", (text, place, name) => {
  expect(stepIcon(text, place)).toBe(`icon-wode-dingdan-wuliuxiangqing-${name}.png`);
});

test("other events have no picture", () => {
  expect(stepIcon("快件到达上海转运中心", 0)).toBe("");
});
