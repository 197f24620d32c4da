import dayjs from "dayjs";
import utc from "dayjs/plugin/utc";

dayjs.extend(utc);

/** Whether the server has dated something `since` or later. Without seconds, its whole minute counts. */
export function isSince(time: string | null | undefined, since: string): boolean {
  const moment = dayjs.utc(time ?? NaN);
  const precision = /:\d+:\d/.test(time ?? "") ? "second" : "minute";
  return moment.isValid() && !moment.isBefore(dayjs.utc(since), precision);
}
