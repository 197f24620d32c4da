import { expect, test } from "vitest";
import { areaList, codeOf, regionAt } from "./regions";

test.each([
  ["上海市", "上海市", "徐汇区"],
  ["浙江省", "杭州市", "西湖区"],
  ["江西省", "南昌市", "西湖区"],
  ["河北省", "唐山市", ""],
])("%s%s%s is found again by its code", (province, city, country) => {
  const code = codeOf({ province, city, country });
  expect(code).toMatch(/^\d{6}$/);
  expect(regionAt(code)).toEqual({ province, city, country });
});

test("every district belongs to a city, and every city to a province", () => {
  for (const county of Object.keys(areaList.county_list)) {
    const { province, city } = regionAt(county);
    expect(Boolean(province && city)).toBe(true);
  }
  expect(codeOf({ province: "上海市", city: "上海市", country: "没有的区" })).toBe("");
});
