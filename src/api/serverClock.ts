import dayjs from "dayjs";
import utc from "dayjs/plugin/utc";
import { storage } from "@/settings/storage";

dayjs.extend(utc);

const YEAR_MS = 31_536_000_000;
const HOUR_MS = 3_600_000;
const UTC = /(Z|[+-]00:?00)$/;

/** The server's zone, in ms. UTC doesn't tell it: until a reply does, it's the phone's. */
let zone = dayjs().utcOffset() * 60_000;
/** What the server's clock shows, less the phone's UTC, in ms. */
let ahead = storage.read("serverClock") ?? zone;

/**
 * What the server's clock showed at a time that the server tells, with a zone or without one. Read as
 * UTC it can be compared and reckoned with, whatever the phone's zone and its clock changes do.
 */
function clockAt(time: string | null | undefined) {
  const text = String(time ?? "");
  const shown = dayjs.utc(text.replace(/(Z|[+-]\d\d:?\d\d)$/, ""));
  return UTC.test(text) ? shown.add(zone, "ms") : shown;
}

/** Each reply tells the time at which it left the server; one that is years off was misread. */
export function followServerClock(returnTime = "") {
  const difference = clockAt(returnTime).diff(Date.now());
  if (!(Math.abs(difference) < YEAR_MS)) return;
  if (!UTC.test(returnTime)) zone = Math.round(difference / HOUR_MS) * HOUR_MS;
  ahead = difference;
  storage.write("serverClock", ahead);
}

/** "YYYY-MM-DD HH:mm:ss", as the server dates what reaches it `inMs`. Never too late, by the last reply. */
export const serverTime = (inMs = 0): string =>
  dayjs.utc(Date.now() + ahead + inMs).format("YYYY-MM-DD HH:mm:ss");

/** Whether the server has dated something `since` or later. Without seconds, its whole minute counts. */
export function isSince(time: string | null | undefined, since: string): boolean {
  const moment = clockAt(time);
  const precision = /:\d+:\d/.test(time ?? "") ? "second" : "minute";
  return moment.isValid() && !moment.isBefore(clockAt(since), precision);
}

/** Whole units from one of the server's times to another. */
export const timeBetween = (from: string, to: string, unit: "ms" | "minute" | "day"): number =>
  clockAt(to).diff(clockAt(from), unit);
