import dayjs from "dayjs";

/** The date that a page means which was opened now: by itself, or by its day's type. */
export function mealDate(date: string | undefined, dayType: number): string {
  return (
    date ||
    dayjs()
      .add(dayType - 1, "day")
      .format("YYYY-MM-DD")
  );
}
