import dayjs, { type Dayjs } from "dayjs";
import { each } from "../records";
import type { Member } from "./members";

/** A member's time with a dietitian. */
export interface Service {
  since: Dayjs;
  until: Dayjs;
  /** The day that she has reserved for its start. */
  reserved?: Dayjs;
  isConfirmed: boolean;
}

export const services = each((member: Member): Service => {
  const { vipType, needsDietitian, createdAt } = member;
  const isReserved = vipType === 3 || needsDietitian;
  return {
    since: createdAt,
    until: vipType === 5 ? dayjs().subtract(9, "day") : createdAt.add(180, "day"),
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
    reserved: undefined,
    isConfirmed: false,
  });
}

/** Whoever had graduated is served again from today. */
export function prolongService(member: Member, days: number) {
  const service = services(member);
  const from = service.until.isAfter(dayjs()) ? service.until : dayjs();
  service.until = from.add(days, "day");
  if (member.vipType === 5) member.vipType = 4;
}

/** The first membership is paid back: she is no member any more. */
export function endService(member: Member) {
  Object.assign(member, { vipType: 1, needsDietitian: false, dietitianId: undefined });
  services(member).until = dayjs();
}
