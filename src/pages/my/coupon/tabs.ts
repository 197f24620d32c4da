import type { CouponNature } from "@/types/coupon";

export const TO_USE = 0;
export const TO_CLAIM = 2;

/** Used ones, and those out of date, only say so. */
export function buttonOf(tab: number, nature: CouponNature): string {
  if (tab === TO_USE) return nature === "share" ? "分享" : "立即使用";
  return ["", "已使用", "领取", "已过期"][tab] ?? "";
}

export const isOpenTab = (tab: number) => tab === TO_USE || tab === TO_CLAIM;
