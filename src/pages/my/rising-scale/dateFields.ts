import dayjs from "dayjs";
import { serverDay } from "@/common/ults/formats";

/** Two dates as "YYYY-MM-DD", empty for none. */
export interface DateFields {
  start: string;
  end: string;
  /** A start has been chosen at some time. */
  isEndOpen: boolean;
}

export const noDates: DateFields = { start: "", end: "", isEndOpen: false };

/** Another start calls for another end. */
export const withStart = (fields: DateFields, start: string): DateFields => ({
  start,
  end: start === fields.start ? fields.end : "",
  isEndOpen: true,
});

/** The earliest date on offer. */
export const firstDayOf = (field: "start" | "end", { start }: DateFields): string | undefined =>
  field === "start"
    ? dayjs(serverDay()).subtract(60, "year").format("YYYY-MM-DD")
    : start || undefined;

/** The day of a time as the server writes it. */
export const dayOf = (time: string | null): string => time?.split(" ")[0] || "错误时间";
