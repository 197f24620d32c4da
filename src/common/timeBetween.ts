import dayjs from "dayjs";
import utc from "dayjs/plugin/utc";

dayjs.extend(utc);

/**
 * Whole units from one of the server's times to another. They have no zone: read as UTC, no clock
 * change of the phone's zone comes between them.
 */
export const timeBetween = (from: string, to: string, unit: "ms" | "minute" | "day"): number =>
  dayjs.utc(to).diff(dayjs.utc(from), unit);
