import dayjs from "dayjs";

const MS_TO_PAY = 172_800_000;

/** Without the server's clock, the phone's counts. */
export const msToPay = (createTime: string, now?: string | null): number =>
  MS_TO_PAY - dayjs(now ?? undefined).diff(createTime);

interface Left {
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
}

export const timeLeft = ({ days, hours, minutes, seconds }: Left): string =>
  `${String(24 * days + hours).padStart(2, "0")}时${minutes}分${seconds}秒`;
