import dayjs from "dayjs";
import type { OrderStatus } from "@/types/order";
import type { Member } from "../members";
import { daysLeft } from "../service";
import { daysOf, isService, isServing, type Order, ordersOf, realMoneyOf } from "./orders";

/** Yuan, for the kit with which a service starts. */
export const KIT_FEE = 299;

const refundable: OrderStatus[] = [2, 3, 4, 8, 9, 10];

const paidAt = ({ paidAt: at, createdAt }: Order) => at ?? createdAt;

/** Of a service, what was paid for first is served first. */
export function daysLeftOf(member: Member, order: Order): number {
  const days = daysOf(order);
  const later = ordersOf(member).filter(
    (other) => isServing(other) && paidAt(other).isAfter(paidAt(order)),
  );
  const left = isService(order)
    ? daysLeft(member) - later.reduce((sum, other) => sum + daysOf(other), 0)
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
  return cents(((paid - kit) * daysLeftOf(member, order)) / days + kitBack);
}

const isServed = (member: Member, order: Order) =>
  daysOf(order) > 0 && daysLeftOf(member, order) === 0;

export const canRefund = (member: Member, order: Order) =>
  order.bigType !== "point" &&
  !isServed(member, order) &&
  refundable.includes(order.status) &&
  refundPriceOf(member, order, true) > 0;
