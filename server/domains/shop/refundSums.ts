import dayjs from "dayjs";
import type { OrderStatus } from "@/types/order";
import type { Member } from "../members";
import { services } from "../service";
import { findWare, unitOf } from "./catalogue";
import { type Order, realMoneyOf } from "./orders";

/** Yuan, for the kit with which a service starts. */
export const KIT_FEE = 299;

const refundable: OrderStatus[] = [2, 3, 4, 8, 9, 10];

/** The days of service that were bought. */
export function daysOf({ goods, amount }: Order): number {
  const ware = findWare(goods.productId);
  return ware ? amount * (unitOf(ware, goods.specsId).days ?? ware.days ?? 0) : 0;
}

/** Renewed days are served last, all others from the order on. */
function daysLeft(member: Member, order: Order): number {
  const days = daysOf(order);
  if (order.type === "NewVIP" && member.vipType === 2) return days;
  const left =
    order.type === "RenewVIP"
      ? services(member).until.diff(dayjs(), "day")
      : days - dayjs().diff(order.createdAt, "day");
  return Math.max(0, Math.min(days, left));
}

export const bringsKit = ({ type, parcel }: Order) => type === "NewVIP" && parcel !== undefined;

/** She has the kit, and can keep it or send it back. */
export const hasKit = (order: Order) => bringsKit(order) && order.parcel?.state === "received";

const cents = (yuan: number) => Math.round(yuan * 100) / 100;

/** What is paid back at most: goods in full, a service by the days that are left. */
export function refundPriceOf(member: Member, order: Order, returnsKit: boolean): number {
  const paid = realMoneyOf(order);
  const days = daysOf(order);
  if (!days) return paid;
  const kit = bringsKit(order) ? Math.min(KIT_FEE, paid) : 0;
  const kitBack = hasKit(order) && !returnsKit ? 0 : kit;
  return cents(((paid - kit) * daysLeft(member, order)) / days + kitBack);
}

export const canRefund = (member: Member, order: Order) =>
  order.bigType !== "point" &&
  refundable.includes(order.status) &&
  refundPriceOf(member, order, true) > 0;
