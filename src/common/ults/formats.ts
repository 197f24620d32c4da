import dayjs from "dayjs";
import { serverTime } from "@/api";

const DAY_MS = 86_400_000;

export const formatNumber = (value: number): string => String(value).padStart(2, "0");

/** The day that lies `offset` days from today, "YYYY-MM-DD". Today is the server's day, also abroad. */
export const serverDay = (offset = 0): string => serverTime(offset * DAY_MS).slice(0, 10);

/** The same, such as "2027-3-5". */
export const fun_date = (offset: number): string => dayjs(serverDay(offset)).format("YYYY-M-D");

/** Now. */
export const formatTime = (isDateOnly = false): string => (isDateOnly ? serverDay() : serverTime());

/** The day of an earlier time, the hour of one of today, nothing where there is none. */
export function formatTimeTodayOrBefore(time: string | number | null | undefined): string {
  if (time === null || time === undefined) return "";
  const moment = dayjs(time);
  if (!moment.isValid()) return String(time);
  const day = moment.format("YYYY-MM-DD");
  return day < serverDay() ? day : moment.format("HH:mm");
}

/** Seconds as minutes and seconds, "62:05". */
export const getVideoTime = (seconds: number): string =>
  `${formatNumber(Math.floor(seconds / 60))}:${formatNumber(seconds % 60)}`;

/** Counts above 10000 in units of that, "1.23w". */
export const countFormat = (count: number | null | undefined): string =>
  count && count > 10000 ? `${(count / 10000).toFixed(2)}w` : String(count ?? 0);

/** Style of a menu that opens beside the finger, towards the middle of the window. */
export function getPositionSty(
  { clientX, clientY }: { clientX: number; clientY: number },
  { width, height }: { width: number; height: number },
): string {
  const vertical =
    clientY > height / 2 ? `bottom:${height - clientY}px;` : `top:${clientY + 15}px;`;
  const horizontal = clientX > width / 2 ? `right:${width - clientX - 5}px` : `left:${clientX}px`;
  return vertical + horizontal;
}

export const ab2hex = (buffer: ArrayBuffer, separator = ""): string =>
  Array.from(new Uint8Array(buffer), (byte) => byte.toString(16).padStart(2, "0")).join(separator);

/** Writes emoji and other rare characters as character references. */
export const utf16toEntities = (text = ""): string =>
  text.replace(/[\u{10000}-\u{10FFFF}]/gu, (character) => `&#${character.codePointAt(0)};`);
