import dayjs from "dayjs";

/** The days of a month ("YYYY-MM"), as "YYYY-MM-DD", and the empty cells before them. Weeks begin on Sunday. */
export function monthDays(month: string): { blanks: number; days: string[] } {
  const first = dayjs(`${month}-01`);
  return {
    blanks: first.day(),
    days: Array.from({ length: first.daysInMonth() }, (_, day) =>
      first.add(day, "day").format("YYYY-MM-DD"),
    ),
  };
}

/** The month that lies so many months later, or earlier. */
export const shiftMonth = (month: string, by: number): string =>
  dayjs(`${month}-01`).add(by, "month").format("YYYY-MM");
