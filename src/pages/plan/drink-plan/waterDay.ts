import dayjs from "dayjs";
import { serverTime } from "@/api";
import type { WaterRecord } from "@/types/water";

/** A line of today's list. */
export interface Drink {
  /** "HH:mm" */
  time: string;
  /** ml */
  amount: number;
}

export const clock = () => serverTime().slice(11, 16);

/** The newest first; on top what the server hasn't booked yet, drunk since `time`. */
export function drinksOf(records: WaterRecord[], unbooked: number, time: string): Drink[] {
  const booked = records.map(({ createTime, drinkingMl }) => ({
    time: dayjs(createTime).format("HH:mm"),
    amount: drinkingMl,
  }));
  return [...(unbooked > 0 ? [{ time, amount: unbooked }] : []), ...booked.reverse()];
}

/** Of the target, in percent; 0.0 while there is none. */
export const percentage = (drunk: number, target: number) =>
  (target > 0 ? (drunk / target) * 100 : 0).toFixed(1);

/** What a member may set as a day's target, in ml. */
export const isTarget = (amount: number) => amount >= 500 && amount <= 4000;
