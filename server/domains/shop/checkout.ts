/*
 * Shows what a purchase would cost and then places its order, with one pair of handlers for wares
 * in general and one for renewals. Showing goes through `summary`, which lets `priceFor` swap an
 * unusable coupon for the best one. Paying goes through `couponFor`, which refuses in that case
 * instead. Placing comes before payment: the reply carries the order's id and the offers for the
 * amount still due.
 */
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../../api";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { coinBalance } from "../coins";
import { addresses, addressOf } from "./addresses";
import { cheapestOf, specName, wareOf } from "./catalogue";
import { couponCards, priceFor } from "./coupons";
import { checkMembership, realMoneyOf, stageOffers } from "./orders";
import { settle } from "./paid";
import { checkBeans, place, type Wanted, wanted, type Wish } from "./placing";

/** A coupon that can't be used gives way to the buyer's best one; without a wish there is none. */
function summary(member: Member, wish: Wish, isUseCoupon: boolean, isRenewal?: boolean) {
  const { ware, unit } = wanted(wish, isRenewal);
  // Without a member `priceFor` finds no coupon, so a buyer who declines coupons sees the full
  // price. The list below is still built for the member, so she can choose one after all.
  const { held, discount, real } = priceFor(
    isUseCoupon ? member : undefined,
    ware,
    unit.price,
    wish.couponId ?? "",
  );
  return {
    ware,
    unit,
    held,
    prices: { discountPrice: discount, realPrice: real },
    couponList: couponCards(member, ware, unit.price),
  };
}

/** What the order takes off: the coupon that was shown, or nothing. */
function couponFor(member: Member, { ware, unit }: Wanted, couponId?: string) {
  if (!couponId) return undefined;
  const { held } = priceFor(member, ware, unit.price, couponId);
  // `priceFor` falls back to the best coupon when the wanted one can't be used. Without this
  // comparison the order would silently take another coupon than the one chosen. The id is that of
  // the kind of coupon; of two alike, the one that ends sooner is taken.
  if (held?.coupon.id !== couponId) throw refuse("优惠券已失效，请重新选择");
  return held;
}

export const handlers = [
  on($baseUrl.showPayOrder).forMember(({ member, data }) => {
    const { ware, unit, held, prices, couponList } = summary(member, data, data.isUseCoupon);
    return {
      ...prices,
      addressVo: addresses(member).find(({ isDefault }) => isDefault) ?? null,
      expressType: ware.expressType,
      isForm: ware.form !== undefined,
      formTitle: ware.form?.title,
      formDesc: ware.form?.desc,
      imagePath: ware.pictures[0] ?? "",
      name: ware.name,
      subName: ware.subName,
      specName: specName(unit),
      price: unit.price,
      originalPrice: unit.originalPrice,
      point: unit.point ?? 0,
      realPoint: unit.point ?? 0,
      usePoint: coinBalance(member),
      shopNum: 1,
      couponList,
      couponId: held?.coupon.id ?? null,
    };
  }),

  on($baseUrl.payByMoney).forMember(({ member, data }) => {
    const wish = wanted({ productId: data.productId, specsId: data.specId });
    const { form, expressType } = wish.ware;
    // The form, the coupon and the beans are checked before `place`, so a refusal there leaves no
    // order behind.
    if (form && !data.formContent) throw refuse("请填写表单内容");
    const coupon = couponFor(member, wish, data.couponId);
    checkBeans(member, wish.unit.point);
    // The address is spread into a new object, so the order does not share the address book's own
    // entry.
    const order = place(member, wish, coupon, {
      address: expressType === 1 ? { ...addressOf(member, data.addressId) } : undefined,
      formContent: data.formContent,
      note: data.orderNote.slice(0, 150),
      isAnonymous: data.isAnonymous,
    });
    const money = realMoneyOf(order);
    const { id } = order;
    // Nothing is left to pay, as when a coupon with `paysAll` covers the price, so no payment will
    // follow to settle the order.
    if (money === 0) {
      settle(order, member);
      return { id, orderId: id };
    }
    return { id, huaBei: stageOffers(money), weAppOpenId: null };
  }),

  /** Before a spec is chosen, it is about the cheapest. */
  on($baseUrl.showRenewOrder).forMember(({ member, data }) => {
    // For ware 2101 this is the 30 days at 980. A spec id is needed here because `unitOf` refuses
    // a ware with specs without one.
    const specsId = data.specsId ?? cheapestOf(wareOf(data.productId)).id;
    const wish = { ...data, specsId };
    const { unit, held, prices, couponList } = summary(member, wish, data.isUseCoupon, true);
    return {
      ...prices,
      money: unit.price,
      couponId: held?.coupon.id ?? "",
      couponLogId: held?.id ?? "",
      couponList,
    };
  }),

  on($baseUrl.payByRenew).forMember(({ member, data }) => {
    checkMembership(member);
    const wish = wanted({ productId: data.productId, specsId: data.specId }, true);
    const order = place(member, wish, couponFor(member, wish, data.couponId), {});
    const realMoney = realMoneyOf(order);
    return { id: order.id, realMoney, huaBeiList: stageOffers(realMoney), weAppOpenId: null };
  }),
];
