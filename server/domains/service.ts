import dayjs, { type Dayjs } from "dayjs";
import type { VipType } from "@/types/account";
import { daysBetween } from "../history";
import { each } from "../records";
import type { Member } from "./members";
import { daysOf, isServing } from "./shop/orders";
import { seedOrders } from "./shop/orderSeeds";

/** What a member asks of her coach. */
interface Application {
  readonly at: Dayjs;
  readonly dietitianId?: string;
  isAnswered: boolean;
}

/** A member's time with a dietitian. */
export interface Service {
  /** Its first day. Days of rest move it on: see `dayOf`. */
  since: Dayjs;
  until: Dayjs;
  /** Since when no day of it is served: until it starts, in a pause, and after its end. */
  restsSince: Dayjs | undefined;
  /** The day that she has reserved for its start, or to go on after a pause. */
  reserved: Dayjs | undefined;
  isConfirmed: boolean;
  change: Application | undefined;
  pause: Application | undefined;
}

const untouched = {
  restsSince: undefined,
  reserved: undefined,
  isConfirmed: false,
  change: undefined,
  pause: undefined,
};

/** A sample's service at the institution that she comes to. */
export function sampleService(member: Member): Service {
  const { vipType, createdAt } = member;
  const bought = seedOrders(member).filter(isServing);
  const days = bought.reduce((sum, order) => sum + daysOf(order), 0);
  const until = vipType === 5 ? dayjs().subtract(9, "day") : createdAt.add(days, "day");
  const rests: Partial<Record<VipType, Dayjs>> = {
    2: createdAt,
    3: dayjs().subtract(4, "day"),
    5: until,
  };
  return {
    ...untouched,
    ...{ since: createdAt, until },
    restsSince: rests[vipType],
    reserved: vipType === 3 ? dayjs().add(6, "day").startOf("day") : undefined,
    isConfirmed: vipType === 3,
    change: vipType === 5 ? { at: dayjs().subtract(2, "day"), isAnswered: false } : undefined,
  };
}

export const services = each(sampleService);

/** Which day of her service it is, 0 before the first; all others count from their sign-up. */
export function dayOf(member: Member, on = dayjs()): number {
  const { since, restsSince } = services(member);
  const tomorrow = on.add(1, "day");
  return member.vipType === 1
    ? daysBetween(member.createdAt, tomorrow)
    : daysBetween(since, restsSince ?? tomorrow);
}

/** It is paid for; a dietitian and a day are still to be chosen. */
export function beginService(member: Member, days: number) {
  member.vipType = 2;
  member.needsDietitian = true;
  const now = dayjs();
  const bought: Service = {
    ...untouched,
    ...{ since: now, until: now.add(days, "day"), restsSince: now },
  };
  Object.assign(services(member), bought);
}

/** No day of the rest is lost. */
function serveFrom(member: Member, day: Dayjs) {
  const service = services(member);
  const rest = daysBetween(service.restsSince ?? day, day);
  service.since = service.since.add(rest, "day");
  service.until = service.until.add(rest, "day");
  Object.assign(service, { restsSince: undefined, reserved: undefined, isConfirmed: false });
  member.vipType = 4;
}

export function pauseService(member: Member) {
  member.vipType = 3;
  services(member).restsSince = dayjs();
}

/** Still to be served. */
export function daysLeft(member: Member): number {
  const { until, restsSince = dayjs() } = services(member);
  return Math.max(0, daysBetween(restsSince, until));
}

/** Its last day is over. */
export function graduate(member: Member) {
  const service = services(member);
  member.vipType = 5;
  Object.assign(service, { restsSince: service.until, reserved: undefined });
}

/** Whoever had graduated is served again from today. */
export function prolongService(member: Member, days: number) {
  const service = services(member);
  service.until = service.until.add(days, "day");
  if (member.vipType === 5) serveFrom(member, dayjs());
}

/** They are paid back. */
export function cutService(member: Member, days: number) {
  const service = services(member);
  service.until = service.until.subtract(days, "day");
}

/** She is no member any more. */
export function endService(member: Member) {
  Object.assign(member, { vipType: 1, needsDietitian: false, dietitianId: undefined });
  Object.assign(services(member), untouched);
}

/** A service starts and ends by the calendar. */
export function catchUp(member: Member) {
  const { reserved, isConfirmed } = services(member);
  if (reserved && isConfirmed && !reserved.isAfter(dayjs())) serveFrom(member, reserved);
  if (member.vipType === 4 && !daysLeft(member)) graduate(member);
}
