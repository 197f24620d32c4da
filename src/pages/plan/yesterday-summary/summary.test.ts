import { expect, test } from "vitest";
import type { YesterdayFeel } from "@/types/yesterdayFeel";
import {
  addMovement,
  dayPart,
  hadNoMovement,
  isStepDone,
  recordOf,
  summaryOf,
  wakeDayPart,
} from "./summary";

const type = (id: string, name: string) => ({ id, name, imagePath: "" });
const none = type("0", "无排便");
const smooth = type("1", "光滑条状");
const known = (change: Partial<YesterdayFeel> = {}): YesterdayFeel => ({
  defecateType: [smooth, none],
  defecateLog: [type("a", "光滑条状"), type("b", "糊状")],
  drinkTotalAmount: 1200,
  drinkTargetAmount: 2000,
  motion: [
    { name: "行走", imagePath: "" },
    { name: "跑步", imagePath: "" },
  ],
  ...change,
});

test("a day without a movement is one entry, and ends with the next movement", () => {
  const summary = summaryOf(known());
  addMovement(summary, none);
  expect(hadNoMovement(summary)).toBe(true);
  expect(recordOf(summary).defecateList).toEqual([{ id: "0", defecateTypeName: "无排便" }]);
  addMovement(summary, smooth);
  addMovement(summary, smooth);
  expect(summary.defecateList.map(({ name }) => name)).toEqual(["光滑条状", "光滑条状"]);
});

test("every step waits until it is filled in", () => {
  const steps = (change: Partial<YesterdayFeel>) =>
    [0, 1, 2, 3, 4].filter((step) => isStepDone(step, summaryOf(known(change))));
  expect(steps({})).toEqual([0, 1, 2, 3, 4]);
  expect(steps({ defecateLog: [], drinkTotalAmount: 0, motion: [] })).toEqual([3, 4]);
  expect(steps({ sleepQuality: 0, emotionFraction: 0 })).toEqual([0, 1, 2]);
});

test.each([
  ["23:30", "07:00", "昨日晚上", "今日上午"],
  ["01:00", "13:00", "今日凌晨", "今日下午"],
  ["14:00", "16:00", "昨日下午", "昨日下午"],
  ["06:10", "19:00", "今日上午", "今日晚上"],
])("asleep at %s and up at %s: %s, %s", (sleepDate, wakeDate, asleep, up) => {
  const summary = summaryOf(known({ sleepDate, wakeDate }));
  expect([dayPart(sleepDate), wakeDayPart(summary)]).toEqual([asleep, up]);
});

test("waking hours begin with the bedtime, save with the usual one", () => {
  expect(summaryOf(known({ sleepDate: "22:00" })).minWakeTime).toBe("00:00");
  expect(summaryOf(known({ sleepDate: "01:20" })).minWakeTime).toBe("01:20");
});
