interface CouponState {
  text: string;
  /** What a tap on it does; without any it is grey. */
  action?: "claim" | "use" | "share";
}

const states: Record<number, CouponState> = {
  0: { text: "已被领取" },
  1: { text: "已过期 不可领取" },
  2: { text: "已过期 不可使用" },
  3: { text: "马上领取", action: "claim" },
  4: { text: "已领取 马上使用", action: "use" },
  5: { text: "已使用" },
  6: { text: "已领取 分享好友", action: "share" },
  7: { text: "已领取 马上使用", action: "use" },
  8: { text: "已被领取" },
};

export const stateOf = (status: number): CouponState => states[status] ?? { text: "未知错误" };
