import dayjs from "dayjs";
import utc from "dayjs/plugin/utc";
import { storage } from "@/settings/storage";

dayjs.extend(utc);

const YEAR_MS = 31_536_000_000;
const HOUR_MS = 3_600_000;
const TIME = /^(\d{4}-\d\d-\d\d)[T ](\d\d:\d\d(?::\d\d)?)(?:\.\d+)?(Z|[+-]\d\d:?\d\d)?$/;

/**
 * What the server's clock shows, less the phone's UTC, in ms. The server's times have no zone: read
 * as UTC they can be compared and reckoned with, whatever the phone's zone and its clock changes do.
 */
let ahead = storage.read("serverClock") ?? dayjs().utcOffset() * 60_000;

/** A time as the server's clock showed it, also where it came with a zone. Other texts stay. */
export function withoutZone(text: string): string {
  const [, day, time = "", zone = ""] = TIME.exec(text) ?? [];
  if (!day) return text;
  if (!/^(Z|[+-]00:?00)$/.test(zone)) return `${day} ${time}`;
  // UTC names no clock: what the server's has shown tells its zone.
  const shown = dayjs.utc(`${day} ${time}`).add(Math.round(ahead / HOUR_MS), "hour");
  return shown.format("YYYY-MM-DD HH:mm:ss").slice(0, `${day} ${time}`.length);
}

/** Each reply tells the time at which it left the server; one that is years off was misread. */
export function followServerClock(returnTime: string | undefined) {
  const difference = dayjs.utc(returnTime ?? NaN).diff(Date.now());
  if (!(Math.abs(difference) < YEAR_MS)) return;
  ahead = difference;
  storage.write("serverClock", ahead);
}

/** "YYYY-MM-DD HH:mm:ss", as the server dates what reaches it `inMs`. Never too late, by the last reply. */
export const serverTime = (inMs = 0): string =>
  dayjs.utc(Date.now() + ahead + inMs).format("YYYY-MM-DD HH:mm:ss");

/** Whether the server has dated something `since` or later. Without seconds, its whole minute counts. */
export function isSince(time: string | null | undefined, since: string): boolean {
  const moment = dayjs.utc(time ?? NaN);
  const precision = /:\d+:\d/.test(time ?? "") ? "second" : "minute";
  return moment.isValid() && !moment.isBefore(dayjs.utc(since), precision);
}

/** Whole units from one of the server's times to another. */
export const timeBetween = (from: string, to: string, unit: "ms" | "minute" | "day"): number =>
  dayjs.utc(to).diff(dayjs.utc(from), unit);
