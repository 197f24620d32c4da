export const daysOfMonth = (year: number, month: number): number =>
  new Date(year, month, 0).getDate();

export const dateText = (...parts: [year: number, month: number, day: number]): string =>
  parts.map((part) => String(part).padStart(2, "0")).join("-");

/** The date that a text names; without one, today's day in the last year on offer. */
export function startDate(text: string, lastYear: number, today = new Date()) {
  const [year = lastYear, month = today.getMonth() + 1, day = today.getDate()] = text
    ? text.split("-").map(Number)
    : [];
  return { year, month, day };
}
