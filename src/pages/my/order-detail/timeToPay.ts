import { timeBetween } from "@/api/serverClock";

const MS_TO_PAY = 172_800_000;

export const msToPay = (createTime: string, now: string): number =>
  MS_TO_PAY - timeBetween(createTime, now, "ms");

interface Left {
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
}

export const timeLeft = ({ days, hours, minutes, seconds }: Left): string =>
  `${String(24 * days + hours).padStart(2, "0")}时${minutes}分${seconds}秒`;
