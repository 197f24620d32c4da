import dayjs from "dayjs";

const KEY = "YYYY-MM-DD";

export interface PlanDays {
  /** The day on which the page was opened, "YYYY-MM-DD". */
  today: string;
  /** When the account was made; without it, plans begin today. */
  createTime: string | undefined;
}

export const shiftDay = (day: string, by: number) => dayjs(day).add(by, "day").format(KEY);

/** Plans reach from the account's first day to tomorrow. */
export const isPlanDay = (day: string, { today, createTime }: PlanDays) =>
  day >= (createTime ? dayjs(createTime).format(KEY) : today) && day <= shiftDay(today, 1);

/** With its year only where that isn't the current one. */
export const dayText = (day: string, today: string) =>
  dayjs(day).format(day.slice(0, 4) === today.slice(0, 4) ? "MM月DD日" : "YYYY年MM月DD日");

/** The day that a link means: by its date, else yesterday or tomorrow by its index. */
export const dayOfQuery = (
  { selectDate, index }: { selectDate?: string; index?: string },
  today: string,
) =>
  dayjs(selectDate || NaN).isValid()
    ? dayjs(selectDate).format(KEY)
    : shiftDay(today, { 0: -1, 2: 1 }[index ?? ""] ?? 0);
