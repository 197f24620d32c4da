import dayjs from "dayjs";

/** How far the server's clock is ahead of the phone's, in ms. */
let ahead = 0;

/** Each reply tells the time at which it left the server. */
export function followServerClock(returnTime: string | undefined) {
  const time = dayjs(returnTime ?? NaN);
  if (time.isValid()) ahead = time.diff(dayjs());
}

/** "YYYY-MM-DD HH:mm:ss", as the server dates what reaches it now. Never too late, by the last reply. */
export const serverTime = (): string => dayjs().add(ahead).format("YYYY-MM-DD HH:mm:ss");
