import { isMobileNumber } from "@/common/mobileNumber";
import type { Region } from "@/features/regions/regions";

export interface Application {
  region: Region | null;
  name: string;
  phone: string;
  reason: string;
}

export const regionText = (region: Region | null): string =>
  region ? [region.province, region.city, region.country].filter(Boolean).join(" ") : "";

/** What "提交" answers. Whoever has filled in everything has applied before. */
export function answerTo({ region, name, phone, reason }: Application): string {
  if (!region) return "请选择你所在的地区!";
  if (!name) return "姓名不可为空!";
  if (!isMobileNumber(phone)) return "手机格式不对";
  return reason ? "已经申请过了，不用重复提交" : "请输入您的加入理由!";
}
