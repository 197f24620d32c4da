/*
 * Lets a member claim a coupon from a shared list. The handler looks the coupon up, refuses an
 * unknown or repeated claim, and otherwise notes its id for that member. Stock isn't counted, so
 * one member's claim leaves the coupon open to others.
 */
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../api";
import { each, shared } from "../records";
import { refuse } from "../refusal";
import type { Member } from "./members";

export interface Coupon {
  id: string;
  /** Yuan. */
  money: number;
  /** What it makes cheaper. */
  productId: string;
}

/** All that can be claimed. */
export const coupons = shared((): Coupon[] => [
  { id: "3001", money: 200, productId: "2001" },
  { id: "3002", money: 30, productId: "2002" },
  { id: "3003", money: 10, productId: "2003" },
]);

/**
 * Ids by member. The handler adds to the set it is handed, so later calls must get that same set.
 */
const claimed = each<Member, Set<string>>(() => new Set());

export const holdsCoupon = (member: Member, couponId: string) => claimed(member).has(couponId);

export const handlers = [
  on($baseUrl.getSingleCoupon).forMember(({ member, data }) => {
    const coupon = coupons().find(({ id }) => id === data.couponId);
    if (!coupon) throw refuse("优惠券不存在或已过期");
    if (holdsCoupon(member, coupon.id)) throw refuse("您已经领取过该优惠券");
    claimed(member).add(coupon.id);
  }),
];
