import dayjs from "dayjs";

/** The number of a resident's identity card: 17 digits, among them the birthday, and a check sign. */
export function isIdentityNumber(text: string): boolean {
  const [, year, month, day] = /^\d{6}(\d{4})(\d{2})(\d{2})\d{3}[\dXx]$/.exec(text) ?? [];
  const birthday = [year, month, day].join("-");
  return year !== undefined && dayjs(birthday).format("YYYY-MM-DD") === birthday;
}
