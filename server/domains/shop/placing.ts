/*
 * Checks what a buyer wants and makes the unpaid order for it. wanted finds the ware and unit, and
 * place puts the order into the member's list. Neither takes stock, beans or coins: that happens
 * in settle, so a placed order reserves nothing.
 */
import dayjs from "dayjs";
import type { OrderBigType } from "@/types/order";
import { refuse } from "../../refusal";
import { coinBalance } from "../coins";
import type { Member } from "../members";
import { isSoldOut, specName, type Unit, unitOf, type Ware, wareOf } from "./catalogue";
import type { HeldCoupon } from "./coupons";
import { type Order, ordersOf } from "./orders";

export interface Wish {
  productId: string;
  specsId?: string | null;
  couponId?: string | null;
}

export interface Wanted {
  ware: Ware;
  unit: Unit;
}

export function wanted({ productId, specsId }: Wish, isRenewal = false): Wanted {
  const ware = wareOf(productId);
  // Renewals pass with isRenewal alone, and other wares without it. Guard periods are refused
  // either way, as guardOrders calls place directly.
  if ((ware.type === "RenewVIP") !== isRenewal || ware.type === "GuardPeriod") {
    throw refuse("该商品不在这里出售");
  }
  const unit = unitOf(ware, specsId);
  if (unit.msg) throw refuse(unit.msg);
  return { ware, unit };
}

export function checkBeans(member: Member, beans = 0) {
  if (coinBalance(member) < beans) throw refuse("营养豆不足");
}

/**
 * Time to the millisecond and three random digits. It stays text, being too long for an exact
 * number.
 */
const orderNumber = () => dayjs().format("YYYYMMDDHHmmssSSS") + String(Math.random()).slice(2, 5);

const bigTypes: Partial<Record<Ware["type"], OrderBigType>> = {
  NewVIP: "service",
  RenewVIP: "service",
  GuardPeriod: "service",
};

/** Makes an order that waits for its money. */
export function place(
  member: Member,
  { ware, unit }: Wanted,
  coupon: HeldCoupon | undefined,
  more: Partial<Order>,
): Order {
  // Tested before anything is made, so a refusal leaves the list as it was.
  if (isSoldOut(unit)) throw refuse("库存不足");
  const order: Order = {
    id: orderNumber(),
    type: ware.type,
    bigType: unit.point ? "point" : (bigTypes[ware.type] ?? "money"),
    status: 1,
    createdAt: dayjs(),
    goods: {
      productId: ware.id,
      specsId: ware.specs.length ? unit.id : undefined,
      name: ware.name,
      specName: specName(unit),
      picture: ware.pictures[0] ?? "",
      price: unit.price,
      point: unit.point ?? 0,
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
  // In front, because readers of ordersOf count on the newest coming first.
  ordersOf(member).unshift(order);
  return order;
}
