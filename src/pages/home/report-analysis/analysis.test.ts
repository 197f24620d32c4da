import { expect, test } from "vitest";
import { encodeQuery } from "@/platform/pages";
import type { AnalysisDetail } from "@/types/healthReport";
import { scrollToCentre } from "./centring";
import { hasLevelBar, levelBar } from "./levelBar";
import { titleFrom, titlesFrom } from "./titles";

const detail: AnalysisDetail = {
  code: "BodyFatRate",
  richText: "体脂率",
  standardStr: "标准",
  bgColor: "green",
  level: 1,
  selectDesc: "",
  bodyConditionStandardVoList: [
    { level: 0, name: "偏低", maxValue: 21, bgColor: "blue" },
    { level: 1, name: "标准", maxValue: null, bgColor: "green" },
    { level: 2, name: "偏高", bgColor: "red" },
  ],
};
const shown = (given: Partial<AnalysisDetail>) =>
  levelBar({ ...detail, ...given }).map(({ label, isLabelShown }) => (isLabelShown ? label : ""));

test("labels stand between the levels, and the user's one is marked", () => {
  expect(shown({})).toEqual([21, "标准", ""]);
  expect(shown({ richText: "基础代谢" })).toEqual([21, "标准", "偏高"]);
  expect(shown({ bodyConditionStandardVoList: null })).toEqual([]);
  expect(levelBar(detail).map(({ isActive }) => isActive)).toEqual([false, true, false]);
});

test.each([
  [{}, true],
  [{ richText: "身体体型" }, false],
  [{ code: "BodyAge" }, false],
  [{ bodyConditionStandardVoList: [] }, false],
])("with %j, a level bar: %s", (given, has) => {
  expect(hasLevelBar({ ...detail, ...given })).toBe(has);
});

test("a tab scrolls to the middle, but never before the strip's start", () => {
  const strip = { left: 10, width: 300 };
  expect(scrollToCentre({ left: 10, width: 60 }, strip)).toBe(0);
  expect(scrollToCentre({ left: 410, width: 60 }, strip)).toBe(280);
});

test("a link that is cut short opens no tabs", () => {
  const titles = [{ code: "BMI", name: "BMI & 100%" }];
  expect(titlesFrom(encodeQuery(titles))).toEqual(titles);
  for (const text of [undefined, "", encodeQuery(titles).slice(0, -9), "null", "%5Bnull%5D", "3"]) {
    expect(titlesFrom(text)).toEqual([]);
    expect(titleFrom(text)).toBeUndefined();
  }
  expect(titleFrom("%7B%7D")).toBeUndefined();
});
