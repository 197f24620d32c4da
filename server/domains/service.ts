import dayjs, { type Dayjs } from "dayjs";
import type { VipType } from "@/types/account";
import { each } from "../records";
import type { Member } from "./members";
import { daysOf, isServing } from "./shop/orders";
import { seedOrders } from "./shop/orderSeeds";

/** A member's time with a dietitian. */
export interface Service {
  since: Dayjs;
  until: Dayjs;
  /** Since when no day of it is served: until it starts, and in a pause. */
  restsSince?: Dayjs;
  /** The day that she has reserved for its start. */
  reserved?: Dayjs;
  isConfirmed: boolean;
}

export const services = each((member: Member): Service => {
  const { vipType, needsDietitian, createdAt } = member;
  const isReserved = vipType === 3 || needsDietitian;
  const bought = seedOrders(member).filter(isServing);
  const days = bought.reduce((sum, order) => sum + daysOf(order), 0);
  const rests: Partial<Record<VipType, Dayjs>> = { 2: createdAt, 3: dayjs().subtract(4, "day") };
  return {
    since: createdAt,
    until: vipType === 5 ? dayjs().subtract(9, "day") : createdAt.add(days, "day"),
    restsSince: rests[vipType],
    reserved: isReserved ? dayjs().add(6, "day").startOf("day") : undefined,
    isConfirmed: vipType !== 2,
  };
});

/** It is paid for; a dietitian and a day are still to be chosen. */
export function beginService(member: Member, days: number) {
  member.vipType = 2;
  member.needsDietitian = true;
  Object.assign(services(member), {
    since: dayjs(),
    until: dayjs().add(days, "day"),
    restsSince: dayjs(),
    reserved: undefined,
    isConfirmed: false,
  });
}

/** Still to be served. */
export function daysLeft(member: Member): number {
  const { until, restsSince = dayjs() } = services(member);
  return Math.max(0, until.startOf("day").diff(restsSince.startOf("day"), "day"));
}

/** Whoever had graduated is served again from today. */
export function prolongService(member: Member, days: number) {
  const service = services(member);
  const from = daysLeft(member) ? service.until : dayjs();
  service.until = from.add(days, "day");
  if (member.vipType === 5) member.vipType = 4;
}

/** They are paid back. */
export function cutService(member: Member, days: number) {
  const service = services(member);
  service.until = service.until.subtract(days, "day");
}

/** She is no member any more. */
export function endService(member: Member) {
  Object.assign(member, { vipType: 1, needsDietitian: false, dietitianId: undefined });
  Object.assign(services(member), { restsSince: undefined, reserved: undefined });
}
