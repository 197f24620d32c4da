import { serverDay } from "@/common/ults/formats";

/** The date that a page means which was opened now: by itself, or by its day's type. */
export const mealDate = (date: string | undefined, dayType: number): string =>
  date || serverDay(dayType - 1);
