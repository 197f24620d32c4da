/*
 * Answers requests for a member's meal plan by date, by an offset from today, or by stepping to a
 * neighbouring day. The first two share dietPlan, which adds the service state and the dietitian
 * to the day; the offset is the sent type minus one, so type 1 means today. Each day passes
 * through openToMember before it leaves.
 */
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { DietPlan } from "@/types/mealPlan";
import { on } from "../../api";
import { dietitianOf } from "../dietitians";
import { dietitian, type Member } from "../members";
import { services } from "../service";
import { openToMember } from "./comments";
import { findDay, neighbour } from "./days";
import { dateOf } from "./records";

function dietPlan(member: Member, date: string): DietPlan {
  // A member without a dietitian of her own sees the default name and picture, but with an empty
  // id.
  const { id, name, imagePath } = dietitianOf(member) ?? { ...dietitian, id: "" };
  const { restsSince } = services(member);
  return {
    vipType: member.vipType,
    stopVIPTime: member.vipType === 3 && restsSince ? dateOf(restsSince) : "",
    remindRenewContent: member.vipType === 5 ? "您的服务已结束，续费后营养教练继续为您点评" : "",
    dietitianId: id,
    dietitianName: name,
    dietitianImagePath: imagePath,
    menuPlan: openToMember(findDay(member, date)),
  };
}

const dayName = (date: string) => {
  // Counting from midnight keeps whole days: from 15:00, tomorrow's midnight is only 9 hours away
  // and would count as 0, today.
  const ahead = dayjs(date).diff(dayjs().startOf("day"), "day");
  return { "-1": "昨天", 0: "今天", 1: "明天" }[ahead] ?? dayjs(date).format("M月D日");
};

export const handlers = [
  on($baseUrl.mealPlanDetails).forMember(({ member, data }) => dietPlan(member, data.date)),

  on($baseUrl.showMealPlan).forMember(({ member, data }) =>
    dietPlan(member, dateOf(dayjs().add(Number(data.type) - 1, "day"))),
  ),

  on($baseUrl.getMealPlanDetail).forMember(({ member, data }) => {
    // Just the sign counts: below zero and above zero choose the direction, while 0 stays on the
    // given date.
    const direction = Math.sign(Number(data.type));
    const date = direction ? neighbour(member, data.date, direction) : data.date;
    return { date, dateName: dayName(date), menuPlan: openToMember(findDay(member, date)) };
  }),
];
