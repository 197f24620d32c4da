import dayjs from "dayjs";
import utc from "dayjs/plugin/utc";
import { storage } from "@/settings/storage";

dayjs.extend(utc);

const YEAR_MS = 31_536_000_000;

/**
 * What the server's clock shows, less the phone's UTC, in ms. The server's times have no zone: read
 * as UTC they can be compared and reckoned with, whatever the phone's zone and its clock changes do.
 */
let ahead = storage.read("serverClock") ?? dayjs().utcOffset() * 60_000;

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
