import { randomUUID } from "node:crypto";
import dayjs, { type Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { VipType } from "@/types/account";
import type { CouponInfo } from "@/types/coupon";
import { on } from "../../api";
import { daysBetween } from "../../history";
import { each, shared } from "../../records";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import type { Ware } from "./catalogue";

export interface Coupon {
  id: string;
  name: string;
  /** Yuan. */
  money: number;
  /** From this price on. */
  fullMoney: number;
  /** What it makes cheaper. */
  productId: string;
  /** It may pay for all that is asked in money, beside the beans. */
  paysAll?: boolean;
  /** How long it counts once it is claimed. */
  days: number;
}

/** A coupon in somebody's hands. */
export interface HeldCoupon {
  readonly id: string;
  readonly coupon: Coupon;
  /** It counts to the end of this day. */
  readonly until: Dayjs;
  /** The order that was paid with it. */
  spentOn?: string;
  /** Who gave it. */
  readonly giverId?: string;
  /** It came into her hands without a claim. */
  readonly isGranted?: boolean;
}

const coupon = (
  id: string,
  productId: string,
  name: string,
  money: number,
  fullMoney = 0,
  days = 15,
): Coupon => ({ id, productId, name, money, fullMoney, days });

/** All that can be claimed. */
export const coupons = shared((): Coupon[] => [
  coupon("3001", "2001", "新人立减券", 200, 2000),
  coupon("3004", "2001", "尊享满减券", 500, 4000, 7),
  coupon("3002", "2002", "体验营立减券", 30),
  coupon("3003", "2003", "咨询立减券", 10),
  coupon("3011", "2101", "老学员续费券", 200, 900, 3),
  coupon("3012", "2101", "长期续费券", 500, 3000, 30),
  coupon("3013", "2102", "维持期续费券", 50, 200, 10),
  coupon("3021", "2021", "体脂秤立减券", 20, 150),
  coupon("3022", "2023", "满300减40", 40, 300),
  coupon("3023", "2023", "尝鲜券", 10, 80, 5),
  { ...coupon("3031", "4002", "豆友立减券", 9.9), paysAll: true },
  coupon("3032", "4006", "豆友满减券", 5, 15),
]);

export const findCoupon = (wanted: string) => coupons().find(({ id }) => id === wanted);

/** Whoever is a member has some from the start, and of one kind two. */
const seeds: Record<VipType, string[]> = {
  1: [],
  2: ["3011"],
  3: [],
  4: ["3011", "3011", "3013", "3021"],
  5: ["3011", "3011", "3013", "3021"],
};

const isTester = ({ mobile }: Member) => mobile?.endsWith("13800000004") ?? false;

/** One member has one in every state besides. */
const oddOnes = (member: Member): [couponId: string, more: Partial<HeldCoupon>][] =>
  isTester(member)
    ? [
        ["3002", { spentOn: `${member.id}05` }],
        ["3003", { until: dayjs().subtract(5, "day") }],
        ["3012", { isGranted: true }],
      ]
    : [];

export const heldCoupons = each((member: Member): HeldCoupon[] =>
  [...seeds[member.vipType].map((id) => [id, {}] as const), ...oddOnes(member)].flatMap(
    ([couponId, more], place) => {
      const known = findCoupon(couponId);
      const id = place ? `${member.id}-${place}` : "coupon-renew";
      return known ? { id, coupon: known, until: dayjs().add(3 + 4 * place, "day"), ...more } : [];
    },
  ),
);

export const isLate = ({ until }: HeldCoupon) => until.isBefore(dayjs(), "day");
export const isOpen = (held: HeldCoupon) => !held.spentOn && !isLate(held);

/** One that counts from now on for so many days, if there is such a coupon. */
export function couponOf(couponId: string, id: string, days: number): HeldCoupon[] {
  const coupon = findCoupon(couponId);
  return coupon ? [{ id, coupon, until: dayjs().add(days, "day") }] : [];
}

/** What the shop has put aside for a member, who must still claim it. */
export const offeredCoupons = each((member: Member): HeldCoupon[] => {
  if (!isTester(member)) return couponOf("3001", `${member.id}-offer`, 9);
  const all = coupons();
  const late = couponOf("3013", `${member.id}-offer-late`, -2);
  return Array.from({ length: 45 }, (_, place) => all[place % all.length]?.id ?? "")
    .flatMap((couponId, place) => couponOf(couponId, `${member.id}-offer-${place}`, 2 + place))
    .concat(late);
});

export const offerOf = (member: Member, wanted: Coupon) =>
  offeredCoupons(member).find((offer) => offer.coupon === wanted && !isLate(offer));

export function takeOffer(member: Member, offer: HeldCoupon) {
  const offers = offeredCoupons(member);
  offers.splice(offers.indexOf(offer), 1);
  heldCoupons(member).push(offer);
}

export const holdsCoupon = (member: Member, couponId: string) =>
  heldCoupons(member).some((held) => held.coupon.id === couponId);

/** As a rule a coupon never pays for all of it. */
export const fits = ({ money, fullMoney, paysAll }: Coupon, price: number) =>
  price >= fullMoney && (price > money || (paysAll === true && price === money));

const usable = (member: Member | undefined, { id }: Ware, price: number): HeldCoupon[] =>
  member
    ? heldCoupons(member).filter(
        (held) => isOpen(held) && held.coupon.productId === id && fits(held.coupon, price),
      )
    : [];

const cents = (yuan: number) => Math.round(yuan * 100) / 100;

/** With the coupon that the buyer wants, if it can be used; else with her best one. */
export function priceFor(member: Member | undefined, ware: Ware, price: number, wanted = "") {
  const mine = usable(member, ware, price).toSorted(
    (one, other) => other.coupon.money - one.coupon.money || one.until.diff(other.until),
  );
  const held = mine.find(({ coupon: { id } }) => id === wanted) ?? mine[0];
  const discount = held?.coupon.money ?? 0;
  return { held, discount, real: cents(price - discount) };
}

export const daysTo = (until: Dayjs) => Math.max(0, daysBetween(dayjs(), until));

/**
 * The coupons of a ware: those that the user holds, and those that she can claim. With a price they
 * tell what they are worth for it.
 */
export function couponCards(member: Member | undefined, ware: Ware, price?: number): CouponInfo[] {
  const card = (coupon: Coupon, held?: HeldCoupon, days = 0) => {
    const { id, name, money, fullMoney } = coupon;
    const isTooSmall = price !== undefined && !fits(coupon, price);
    return {
      ...{ id, name, money, fullMoney },
      couponLogId: held?.id ?? null,
      remainDays: held ? daysTo(held.until) : days,
      couponStatus: isTooSmall ? 2 : held ? 1 : 0,
    };
  };
  return coupons()
    .filter(({ productId }) => productId === ware.id)
    .flatMap((offered) => {
      const own = member ? heldCoupons(member).filter((held) => held.coupon.id === offered.id) : [];
      const offer = member && offerOf(member, offered);
      if (own.length === 0)
        return card(offered, undefined, offer ? daysTo(offer.until) : offered.days);
      return own.filter(isOpen).map((held) => card(offered, held));
    });
}

export const handlers = [
  on($baseUrl.getSingleCoupon).forMember(({ member, data }) => {
    const wanted = findCoupon(data.couponId);
    if (!wanted) throw refuse("优惠券不存在或已过期");
    if (holdsCoupon(member, wanted.id)) throw refuse("您已经领取过该优惠券");
    const offer = offerOf(member, wanted);
    if (offer) takeOffer(member, offer);
    else heldCoupons(member).push(...couponOf(wanted.id, randomUUID(), wanted.days));
  }),
];
