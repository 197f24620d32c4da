/*
 * Checks the rules that pick a member's banner and the line under the coach's name.
 */
import { expect, test } from "vitest";
import type { VipType } from "@/types/account";
import type { MemberStatus, TeacherInfo } from "@/types/membership";
import { coachLine } from "./coachLine";
import { memberBanner } from "./memberBanner";

// The button is decided before the status: status 4 gets the renewal banner with button 3, but the
// service banner with button 0.
test.each<[VipType, MemberStatus["showButtonType"], string | undefined]>([
  [1, 1, "newvip"],
  [4, 3, "renewvip"],
  [5, 3, "renewvip"],
  [2, 2, "service"],
  [4, 0, "service"],
  [1, 0, undefined],
  [5, 0, undefined],
])("status %d with button %d gets the banner %s", (vipType, showButtonType, banner) => {
  const file = memberBanner({ imagePath: "", nickName: "", vipType, showButtonType });
  expect(file?.split("-")[1]).toBe(banner);
});

/**
 * Meets every condition for the application line; each case below overrides just what should
 * change the outcome, so null for isApply falls through to the days.
 */
const applied: TeacherInfo = {
  dietitianName: "李沐然",
  isApply: false,
  isApplyFor: true,
  applyTime: "2027-03-01 09:00:00",
  vipType: 4,
  serviceDay: 12,
};

test.each<[string, Partial<TeacherInfo>]>([
  ["申请时间：2027-03-01", {}],
  ["已服务12天", { isApply: true }],
  ["已服务12天", { isApply: null, vipType: 3 }],
  ["", { isApplyFor: false, vipType: 2 }],
])("the coach's line reads %j", (line, given) => {
  expect(coachLine({ ...applied, ...given })).toBe(line);
});
