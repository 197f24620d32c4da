/** Dates as "YYYY-MM-DD"; empty until chosen. */
export interface DateRange {
  start: string;
  end: string;
}

/** Takes a picked date. What doesn't fit the other end any more moves or clears it. */
export function withDate(range: DateRange, end: keyof DateRange, date: string): DateRange {
  if (end === "start") return { start: date, end: date > range.end ? "" : range.end };
  if (!range.start) return { ...range, start: date };
  return range.start > date ? { start: date, end: "" } : { ...range, end: date };
}
