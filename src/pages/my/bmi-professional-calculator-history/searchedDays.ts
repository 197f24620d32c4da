/** Days as "YYYY-MM-DD"; empty while none is chosen. */
export interface SearchedDays {
  start: string;
  end: string;
}

/** With one end of it chosen anew. The other one goes if it lies on the wrong side. */
export function withDay(range: SearchedDays, end: keyof SearchedDays, day: string): SearchedDays {
  const chosen: SearchedDays = { ...range, [end]: day };
  if (!chosen.start || !chosen.end || chosen.start <= chosen.end) return chosen;
  return { start: "", end: "", [end]: day };
}
