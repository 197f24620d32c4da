import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { OrderBigType } from "@/types/order";
import { on } from "../../api";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { addresses, addressOf } from "./addresses";
import { cheapestOf, isSoldOut, specName, type Unit, unitOf, type Ware, wareOf } from "./catalogue";
import { couponCards, type HeldCoupon, priceFor } from "./coupons";
import { type Order, ordersOf, realMoneyOf, stageOffers } from "./orders";

interface Wish {
  productId: string;
  specsId?: string | null;
  couponId?: string | null;
}

function wanted({ productId, specsId }: Wish, isRenewal = false): { ware: Ware; unit: Unit } {
  const ware = wareOf(productId);
  if ((ware.type === "RenewVIP") !== isRenewal) throw refuse("该商品不在这里出售");
  return { ware, unit: unitOf(ware, specsId) };
}

/** A coupon that can't be used gives way to the buyer's best one; without a wish there is none. */
function summary(member: Member, wish: Wish, isUseCoupon: boolean, isRenewal?: boolean) {
  const { ware, unit } = wanted(wish, isRenewal);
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
function couponFor(member: Member, { ware, unit }: ReturnType<typeof wanted>, couponId?: string) {
  if (!couponId) return undefined;
  const { held } = priceFor(member, ware, unit.price, couponId);
  if (held?.coupon.id !== couponId) throw refuse("优惠券已失效，请重新选择");
  return held;
}

const orderNumber = () => dayjs().format("YYYYMMDDHHmmssSSS") + String(Math.random()).slice(2, 5);

function place(
  member: Member,
  { ware, unit }: ReturnType<typeof wanted>,
  coupon: HeldCoupon | undefined,
  more: Partial<Order>,
): Order {
  if (isSoldOut(unit)) throw refuse("库存不足");
  const bigTypes: Partial<Record<Ware["type"], OrderBigType>> = {
    NewVIP: "service",
    RenewVIP: "service",
  };
  const order: Order = {
    id: orderNumber(),
    type: ware.type,
    bigType: bigTypes[ware.type] ?? "money",
    status: 1,
    createdAt: dayjs(),
    goods: {
      productId: ware.id,
      specsId: ware.specs.length ? unit.id : undefined,
      name: ware.name,
      specName: specName(unit),
      picture: ware.pictures[0] ?? "",
      price: unit.price,
      point: 0,
    },
    amount: 1,
    discount: coupon?.coupon.money ?? 0,
    coupon,
    expressType: ware.expressType,
    formContent: "",
    note: "",
    isAnonymous: false,
    ...more,
  };
  ordersOf(member).unshift(order);
  return order;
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
      shopNum: 1,
      couponList,
      couponId: held?.coupon.id ?? null,
    };
  }),

  on($baseUrl.payByMoney).forMember(({ member, data }) => {
    const wish = wanted({ productId: data.productId, specsId: data.specId });
    const { form, expressType } = wish.ware;
    if (form && !data.formContent) throw refuse("请填写表单内容");
    const order = place(member, wish, couponFor(member, wish, data.couponId), {
      address: expressType === 1 ? { ...addressOf(member, data.addressId) } : undefined,
      formContent: data.formContent,
      note: data.orderNote.slice(0, 150),
      isAnonymous: data.isAnonymous,
    });
    return { id: order.id, huaBei: stageOffers(realMoneyOf(order)), weAppOpenId: null };
  }),

  /** Before a spec is chosen, it is about the cheapest. */
  on($baseUrl.showRenewOrder).forMember(({ member, data }) => {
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
    if (member.vipType === 1) throw refuse("您还不是会员，请先开通服务");
    const wish = wanted({ productId: data.productId, specsId: data.specId }, true);
    const order = place(member, wish, couponFor(member, wish, data.couponId), {});
    const realMoney = realMoneyOf(order);
    return { id: order.id, realMoney, huaBeiList: stageOffers(realMoney), weAppOpenId: null };
  }),
];
