/** Days as "YYYY-MM-DD"; empty while none is chosen. */
export interface DateRange {
  start: string;
  end: string;
}

/** With one end of it chosen anew. The other one goes if it lies on the wrong side. */
export function withDay(range: DateRange, end: keyof DateRange, day: string): DateRange {
  const chosen: DateRange = { ...range, [end]: day };
  if (!chosen.start || !chosen.end || chosen.start <= chosen.end) return chosen;
  return { start: "", end: "", [end]: day };
}
