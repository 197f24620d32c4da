import dayjs from "dayjs";
import type { TeacherInfo } from "@/types/membership";

const dateOf = (time?: string | null) => (time ? dayjs(time).format("YYYY-MM-DD") : "");

/** The line under the coach's name; none while there is nothing to say. */
export function coachLine(coach: TeacherInfo): string {
  const { isApply, isApplyFor, dietitianName, applyTime, vipType, serviceDay } = coach;
  if (isApply === false && isApplyFor && dietitianName) return `申请时间：${dateOf(applyTime)}`;
  return vipType === 3 || vipType === 4 ? `已服务${serviceDay ?? 0}天` : "";
}

export const reservedDate = ({ reserveBeVipTime }: TeacherInfo) => dateOf(reserveBeVipTime);
