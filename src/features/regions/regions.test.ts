import { expect, test } from "vitest";
import { codeOf, regionAt } from "./regions";

test.each([
  ["上海市", "上海市", "徐汇区"],
  ["浙江省", "杭州市", "西湖区"],
  ["江西省", "南昌市", "西湖区"],
])("%s%s%s is found again by its code", (province, city, country) => {
  const code = codeOf({ province, city, country });
  expect(code).toMatch(/^\d{6}$/);
  expect(regionAt(code)).toEqual({ province, city, country });
});

test("a region that isn't listed has no code", () => {
  expect(codeOf({ province: "上海市", city: "上海市", country: "没有的区" })).toBe("");
});
