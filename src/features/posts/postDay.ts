import dayjs from "dayjs";
import type { Dynamic } from "@/types/dynamic";

/** As cards show it. */
export function postDay({ createTime }: Dynamic): string {
  const time = dayjs(createTime || null); // undefined would be now
  return time.isValid() ? time.format("MM-DD") : "";
}
