import { eachOf } from "../../records";
import type { DayRecord } from "./records";

const commentsOn = (day: DayRecord) =>
  day.itemsV2.reduce((count, { replyList }) => count + replyList.length, 0);

const read = eachOf<DayRecord, { count: number }>(() => ({ count: 0 }));

/** The member sees the day, with all that has been said of it. */
export function openToMember(day: DayRecord | undefined) {
  if (day) read(day).count = commentsOn(day);
  return day;
}

export const unreadComments = (day: DayRecord) => commentsOn(day) - read(day).count;
