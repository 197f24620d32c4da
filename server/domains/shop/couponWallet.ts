/*
 * Lists a member's coupons by tab, shows one in detail and lets her claim it. Three sources feed
 * it: coupons she holds, offers put aside for her and gifts that she may pass on to friends.
 * `find` looks through them in that order and gives a status number, on which both the detail page
 * and `claim` rely. Claiming moves an offer into her hands, or marks a friend's gift as taken and
 * adds a copy of it to hers.
 */
import { randomUUID } from "node:crypto";
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { CouponLog, CouponLogDetail, CouponNature } from "@/types/coupon";
import { on } from "../../api";
import { dayText } from "../../history";
import { pageOf } from "../../lists";
import { each } from "../../records";
import { refuse } from "../../refusal";
import { findMember, type Member, members } from "../members";
import { cheapestOf, specName, type Ware, wareOf } from "./catalogue";
import {
  type Coupon,
  couponOf,
  daysTo,
  findCoupon,
  fits,
  type HeldCoupon,
  heldCoupons,
  isLate,
  isOpen,
  offeredCoupons,
  offerOf,
  takeOffer,
} from "./coupons";

/** A coupon for a friend of its owner. It opens for whoever has its id. */
interface FriendsCoupon extends HeldCoupon {
  /**
   * The id of the member who claimed it; while it is missing the gift is still free.
   */
  takenBy?: string;
}

/**
 * Later calls must return the same objects: `claim` compares gifts by identity and marks them in
 * place. Below `vipType` 4 there are none.
 */
const forFriends = each((member: Member): FriendsCoupon[] => {
  if (member.vipType < 4) return [];
  return [
    ...couponOf("3001", randomUUID(), 12),
    ...couponOf("3002", randomUUID(), 20),
    ...couponOf("3001", randomUUID(), 6).map((gift) => ({ ...gift, takenBy: "1007" })),
  ];
});

const natures: Record<CouponNature, string> = {
  normal: "普通券",
  share: "分享券",
  renew: "续费券",
};

const natureOf = ({ productId }: Coupon): CouponNature =>
  wareOf(productId).type === "RenewVIP" ? "renew" : "normal";

const listed = ({ id, coupon, until }: HeldCoupon, nature = natureOf(coupon)): CouponLog => ({
  id,
  day: daysTo(until),
  deadline: dayText(until),
  coupon: {
    nature,
    money: coupon.money,
    fullMoney: coupon.fullMoney,
    notes: `限「${wareOf(coupon.productId).name}」`,
    productId: coupon.productId,
  },
});

/** To use, used, to claim, out of date. */
function tabOf(member: Member, tab: number): CouponLog[] {
  // The place in each list of tests is the tab's number. An unknown tab finds no test and matches
  // no claim, so the result is empty.
  const [own, claims, gifts] = [heldCoupons(member), offeredCoupons(member), forFriends(member)];
  const ownOnes: ((held: HeldCoupon) => boolean)[] = [
    isOpen,
    ({ spentOn }) => spentOn !== undefined,
    () => false,
    (held) => !held.spentOn && isLate(held),
  ];
  const giftOnes: ((gift: FriendsCoupon) => boolean)[] = [
    (gift) => !gift.takenBy && !isLate(gift),
    ({ takenBy }) => takenBy !== undefined,
    () => false,
    (gift) => !gift.takenBy && isLate(gift),
  ];
  return [
    ...gifts.filter(giftOnes[tab] ?? (() => false)).map((gift) => listed(gift, "share")),
    ...own.filter(ownOnes[tab] ?? (() => false)).map((held) => listed(held)),
    ...claims.filter((held) => tab === (isLate(held) ? 3 : 2)).map((held) => listed(held)),
  ];
}

/**
 * The order of the checks matters: a coupon that was spent and is now out of date still counts as
 * spent.
 */
const statusOfOwn = (held: HeldCoupon) => {
  if (held.spentOn) return 5;
  if (isLate(held)) return 2;
  return held.isGranted ? 7 : 4;
};

interface Found {
  held: HeldCoupon;
  status: number;
  nature?: CouponNature;
}

/** Of other members' coupons only those that are meant for friends. */
function find(member: Member, id: string): Found {
  // Her own come first because a claimed gift keeps its id: the friend who took it then sees it as
  // held, not as already taken.
  const own = heldCoupons(member).find((held) => held.id === id);
  if (own) return { held: own, status: statusOfOwn(own) };
  const offer = offeredCoupons(member).find((held) => held.id === id);
  if (offer) return { held: offer, status: isLate(offer) ? 1 : 3 };
  const gift = forFriends(member).find((held) => held.id === id);
  if (gift) {
    // 8 is a gift that a friend took, 1 one that is out of date and 6 one still to be shared. 6 is
    // not 3, so the owner can't claim her own gift.
    const status = gift.takenBy ? 8 : isLate(gift) ? 1 : 6;
    return { held: gift, status, nature: "share" };
  }
  const friends = findGift(id);
  if (!friends) throw refuse("优惠券不存在");
  return { held: friends, status: friends.takenBy ? 0 : isLate(friends) ? 1 : 3 };
}

/**
 * Goes through the gifts of all members, since the id alone doesn't tell whose it is.
 */
const findGift = (id: string) =>
  members()
    .flatMap((owner) => forFriends(owner))
    .find((gift) => gift.id === id);

const refusals: Record<number, string> = {
  0: "优惠券已被领取",
  1: "优惠券已过期",
  6: "这张优惠券要分享给好友领取",
};

function claim(member: Member, id: string) {
  const { held, status } = find(member, id);
  // 3 is the only status that can be claimed. Those without a text of their own, such as 4 or 5,
  // mean that she has it already.
  if (status !== 3) throw refuse(refusals[status] ?? "您已经领取过该优惠券");
  if (offeredCoupons(member).includes(held)) {
    takeOffer(member, held);
    return;
  }
  const giver = members().find((owner) => forFriends(owner).includes(held));
  // Changes the giver's own object, so her list shows the gift as used and the next claim gets
  // status 0.
  Object.assign(held, { takenBy: member.id });
  // A separate object without `takenBy`, so spending it later doesn't touch the giver's. The last
  // day stays that of the gift.
  heldCoupons(member).push({
    id: held.id,
    coupon: held.coupon,
    until: held.until,
    giverId: giver?.id,
  });
}

/** The cheapest for which the coupon counts. */
function unitFor(ware: Ware, coupon: Coupon) {
  // For coupon 3004, 500 off from 4000, the units at 2980 and 3680 drop out and the one at 4980 is
  // shown, for 4480.
  const [unit] = ware.units
    .filter(({ price }) => fits(coupon, price))
    .toSorted((one, other) => one.price - other.price);
  return unit ?? cheapestOf(ware);
}

function detail(
  coupon: Coupon,
  { status, nature = natureOf(coupon), held }: Omit<Found, "held"> & { held?: HeldCoupon },
): CouponLogDetail {
  const ware = wareOf(coupon.productId);
  const unit = unitFor(ware, coupon);
  // When no unit fits, the cheapest is shown at its full price.
  const worth = fits(coupon, unit.price) ? coupon.money : 0;
  const until = held?.until ?? dayjs().add(coupon.days, "day");
  // Counted back from the last day. A gift of coupon 3002 lasts 20 days though the coupon has 15,
  // which would put the start 5 days ahead; the start shown is then today.
  const begin = until.subtract(coupon.days, "day");
  const giver = held?.giverId ? findMember(({ id }) => id === held.giverId) : undefined;
  return {
    status,
    nature: natures[nature],
    money: coupon.money,
    name: coupon.name,
    startTime: dayText(begin.isAfter(dayjs()) ? dayjs() : begin),
    endTime: dayText(until),
    recommendUserId: giver?.id,
    recommendUserNickName: giver?.nickName,
    recommendUserImagePath: giver?.imagePath,
    notes: giver && "送你一张优惠券，一起健康变瘦吧！",
    productId: ware.id,
    productImagePath: ware.pictures[0] ?? "",
    productName: ware.name,
    specName: specName(unit),
    productOriginalPrice: unit.price,
    productPrice: Math.round((unit.price - worth) * 100) / 100,
  };
}

export const handlers = [
  on($baseUrl.couponList).forMember(({ member, data }) =>
    pageOf(tabOf(member, Number(data.index)), data.pageIndex, data.pageSize),
  ),

  on($baseUrl.receiveCoupon).forMember(({ member, data }) => claim(member, data.couponId)),

  on($baseUrl.receiveCouponLog).forMember(({ member, data }) => claim(member, data.couponLogId)),

  on($baseUrl.getCouponLogDetail).forMember(({ member, data }) => {
    const found = find(member, data.couponLogId);
    return detail(found.held.coupon, found);
  }),

  on($baseUrl.getCouponTplDetail).forMember(({ member, data }) => {
    const coupon = findCoupon(data.couponId);
    if (!coupon) throw refuse("优惠券不存在或已过期");
    // Compares the shared coupon object, not an id. Claims are added at the end, so of several the
    // newest is shown.
    const held = heldCoupons(member).findLast((own) => own.coupon === coupon);
    // Without a held one the status is 3 even if no offer is found; `detail` then counts the
    // coupon's days from now.
    return detail(coupon, {
      held: held ?? offerOf(member, coupon),
      status: held ? statusOfOwn(held) : 3,
    });
  }),
];
