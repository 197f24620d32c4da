/** Days as "YYYY-MM-DD"; an empty one leaves that end open. */
export interface DateRange {
  selectStartDate: string;
  selectEndDate: string;
}

/** The range with a new end; the other end goes when it lies on the wrong side. */
export function selectDate(range: DateRange, end: keyof DateRange, date: string): DateRange {
  const next = { ...range, [end]: date };
  const isTurned = next.selectEndDate !== "" && next.selectStartDate > next.selectEndDate;
  return isTurned ? { selectStartDate: "", selectEndDate: "", [end]: date } : next;
}
