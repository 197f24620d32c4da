import dayjs, { type Dayjs } from "dayjs";
import type { AddressVo } from "@/types/address";
import type { ExpressType } from "@/types/checkout";
import type { MaterialItem } from "@/types/dynamic";
import type { OrderBigType, OrderStatus, OrderType } from "@/types/order";
import type { StageOffer } from "@/types/payment";
import { each } from "../../records";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { findWare, unitOf } from "./catalogue";
import type { HeldCoupon } from "./coupons";
import { seedOrders } from "./orderSeeds";
import { sendSoon } from "./parcels";

export interface Order {
  readonly id: string;
  readonly type: OrderType;
  readonly bigType: OrderBigType;
  status: OrderStatus;
  readonly createdAt: Dayjs;
  paidAt?: Dayjs;
  /** As they were when it was made. */
  readonly goods: {
    productId: string;
    specsId?: string;
    name: string;
    specName: string;
    picture: string;
    /** Of one, in yuan and in beans. */
    price: number;
    point: number;
  };
  readonly amount: number;
  /** What the coupon takes off, in yuan. */
  readonly discount: number;
  /** It goes back to the buyer with a full refund. */
  coupon?: HeldCoupon;
  /** Nutrition coins that stand for the discount. */
  readonly coins?: number;
  readonly expressType: ExpressType;
  /** A copy: the buyer may change or delete hers. */
  readonly address?: AddressVo;
  readonly formContent: string;
  readonly note: string;
  readonly isAnonymous: boolean;
  /** Who recommended the purchase. */
  readonly referrer?: { nickName: string; imagePath: string };
  /** The last day on which the buyer has reminded the shop to send it. */
  remindedAt?: Dayjs;
  parcel?: Parcel;
  rating?: { text: string; media: MaterialItem[] };
  refund?: Refund;
}

export interface Parcel {
  state: "packing" | "sent" | "received";
  /** The courier's, once it is sent. */
  number?: string;
  /** Newest first. */
  nodes: { nodeStr: string; time: string }[];
}

export interface Refund {
  /** With the numbers under which the app offers them. */
  reasons: string[];
  suggest: string;
  /** To be paid back, in yuan. */
  money: number;
  appliedAt: Dayjs;
  /** Where the order returns when the request is withdrawn. */
  from: OrderStatus;
  paidBackAt?: Dayjs;
  refusal?: { notes: string; at: Dayjs };
  /** Whether the kit comes back too, where the buyer has one. */
  returnsKit?: boolean;
  /** Where the goods are that must come back; without any it is missing. */
  wayBack?: "awaited" | "sent" | "received";
  /** The courier and his number for them. */
  parcel?: string;
  /** The refused one before it. */
  earlier?: Refund;
}

/** What the kinds are called, and their number after a payment. */
export const orderTypes: Record<OrderType, { name: string; code: number }> = {
  NewVIP: { name: "开通VIP会员", code: 0 },
  RenewVIP: { name: "续费VIP会员", code: 1 },
  Ordinary: { name: "商品", code: 2 },
  GuardPeriod: { name: "守护期", code: 3 },
  Course: { name: "课程", code: 4 },
  Dream: { name: "圆梦", code: 5 },
  SupportDream: { name: "助力圆梦", code: 6 },
  Exchange: { name: "换购", code: 7 },
  ActingCard: { name: "代开会员", code: 8 },
};
export const bigTypeCodes: Record<OrderBigType, number> = { service: 1, money: 4, point: 4 };

const cents = (yuan: number) => Math.round(yuan * 100) / 100;

export const moneyOf = ({ goods, amount }: Order) => cents(goods.price * amount);

/** A coupon that has paid for another order is worth nothing here. */
export const discountOf = ({ id, discount, coupon }: Order) =>
  (coupon?.spentOn ?? id) === id ? discount : 0;

export const realMoneyOf = (order: Order) => cents(moneyOf(order) - discountOf(order));

export const realPointOf = ({ goods, amount }: Order) => goods.point * amount;

/** All that is taken from the buyer's beans when the order is paid. */
export const beansOf = (order: Order) => realPointOf(order) + (order.coins ?? 0);

/** What was ordered, if the shop still has it. */
export function soldBy({ goods }: Order) {
  const ware = findWare(goods.productId);
  return ware && { ware, unit: unitOf(ware, goods.specsId) };
}

/** Of service or of the guard period. */
export function daysOf(order: Order): number {
  const sold = soldBy(order);
  return order.amount * (sold?.unit.days ?? sold?.ware.days ?? 0);
}

export const isService = ({ type }: Order) => type === "NewVIP" || type === "RenewVIP";

const unserved: OrderStatus[] = [0, 1, 7];

/** Its days are part of the buyer's service. */
export const isServing = (order: Order) => isService(order) && !unserved.includes(order.status);

/** Instalments are offered from 500 yuan on, at 0.6 % a month. */
export const stageOffers = (money: number): StageOffer[] =>
  (money < 500 ? [] : [3, 6, 12]).map((stage) => ({
    stage,
    price: cents(money / stage + money * 0.006),
    serviceCharge: cents(money * 0.006),
    isGood: stage === 6,
  }));

const kept = each((member: Member): Order[] => {
  const orders = seedOrders(member);
  // A service can't start without its kit. The other goods show how an order waits.
  orders.filter((order) => isService(order) && order.status === 2).forEach(sendSoon);
  return orders;
});

const HOURS_TO_PAY = 48;

/** Newest first. What nobody has paid in time is cancelled. */
export function ordersOf(member: Member): Order[] {
  const deadline = dayjs().subtract(HOURS_TO_PAY, "hour");
  const orders = kept(member);
  for (const order of orders) {
    if (order.status === 1 && !order.createdAt.isAfter(deadline)) order.status = 0;
  }
  return orders;
}

/** There is nothing to renew without a service. */
export function checkMembership({ vipType }: Member) {
  if (vipType === 1) throw refuse("您还不是会员，请先开通服务");
}

export function orderOf(member: Member, id: string | number): Order {
  const order = ordersOf(member).find((own) => own.id === String(id));
  if (!order) throw refuse("订单不存在");
  return order;
}

export function unpaidOrderOf(member: Member, id: string | number): Order {
  const order = orderOf(member, id);
  if (order.status === 0) throw refuse("订单已取消");
  if (order.status !== 1) throw refuse("订单已支付");
  return order;
}

/** Since it was made, others may have bought the last piece, and her service may have been refunded. */
export function payableOrderOf(member: Member, id: string | number): Order {
  const order = unpaidOrderOf(member, id);
  if (order.type === "RenewVIP") checkMembership(member);
  const { stock = order.amount } = soldBy(order)?.unit ?? {};
  if (stock < order.amount) throw refuse("库存不足");
  return order;
}

/** The order that brings the kit with which a service starts. */
export const kitOrderOf = (member: Member) =>
  ordersOf(member).find(({ type, parcel, status }) => type === "NewVIP" && parcel && status !== 7);

export function awaitsKit(member: Member): boolean {
  const parcel = kitOrderOf(member)?.parcel;
  return parcel !== undefined && parcel.state !== "received";
}
