import { expect, test } from "vitest";
import type { MajorEvent } from "@/types/majorEvent";
import { guideOf, homeTarget, isHideFinishBtn } from "./majorEvent";

const task = (given: Partial<MajorEvent>): MajorEvent => ({
  id: "7",
  name: "",
  code: "Other",
  workStatus: 1,
  isWatchVideo: false,
  isTaskLink: false,
  ...given,
});

const start = task({
  code: "ConfirmFatReductionStartTime",
  isReserve: 1,
  reserveBeVIPTime: "2027-03-01 08:00:00",
});

test.each<[string, MajorEvent, boolean]>([
  ["已预约开始减脂日期：2027-03-01，请等待营养教练确认。", start, true],
  ["已成功预约开始减脂日期：2027-03-01。", { ...start, isDietitianConfirm: true }, true],
  ["已预约开始减脂日期：，请等待营养教练确认。", { ...start, reserveBeVIPTime: null }, true],
  ["选一天", { ...start, isReserve: 0, finishGuideContent: "选一天" }, false],
  ["-", task({ finishGuideContent: "" }), false],
])("the guide reads %s", (guide, event, hasNothingLeft) => {
  expect(guideOf(event)).toBe(guide);
  expect(isHideFinishBtn(event)).toBe(hasNothingLeft);
});

const weight = task({ code: "ConfirmOriginalWeightAndGirth", isTaskLink: true, taskLink: "/old" });

test.each([
  ["a video", task({ isWatchVideo: true, isTaskLink: true, taskLink: "/x" }), false, "details"],
  ["a page", task({ isTaskLink: true, taskLink: "/x?a=1" }), false, "/x?a=1"],
  ["the initial weight", weight, false, "weight-clock"],
  ["the girths, once the weight is confirmed", weight, true, "five-circumference"],
  [
    "the kit, which is confirmed beside it",
    task({ code: "ConfirmFatReductionKitExpress" }),
    false,
    "确认收货",
  ],
  ["nowhere", task({}), false, "undefined"],
])("the home tab leads to %s", (_, event, isWeightConfirmed, part) => {
  expect(String(JSON.stringify(homeTarget(event, isWeightConfirmed)))).toContain(part);
});
