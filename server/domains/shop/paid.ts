/*
 * Turns an order into a paid one and passes the effects on to coins, parcel, coupon, stock and
 * service. settle doesn't test the status itself, so it must run once, on an order already found
 * payable: a second run would take the beans and add the days again.
 */
import dayjs from "dayjs";
import { spendCoins } from "../coins";
import { addGuardDays } from "../guardPeriod";
import type { Member } from "../members";
import { endNotice } from "../notices";
import { rewardMembership } from "../rewards";
import { beginService, prolongService } from "../service";
import { beansOf, daysOf, isService, type Order, soldBy } from "./orders";
import { packing, sendSoon } from "./parcels";

function statusOf({ expressType, bigType }: Order) {
  if (expressType === 1) return 2;
  return bigType === "service" ? 10 : 9;
}

/** What follows once the money is there. */
export function settle(order: Order, member: Member) {
  const beans = beansOf(order);
  if (beans) spendCoins(member, beans, `${order.coins ? "抵扣" : "兑换商品"}：${order.goods.name}`);
  order.status = statusOf(order);
  order.paidAt = dayjs();
  if (order.expressType === 1) {
    order.parcel = packing();
    sendSoon(order);
  }
  if (order.coupon) {
    // The first order paid with the coupon keeps it; discountOf then gives 0 for any other.
    order.coupon.spentOn ??= order.id;
    endNotice(member, "Renew", order.coupon.id);
  }

  const sold = soldBy(order);
  // When the ware is gone the order stays paid, but stock and days are left alone.
  if (!sold) return;
  const { ware, unit } = sold;
  ware.sold += order.amount;
  if (unit.stock !== undefined) unit.stock = Math.max(0, unit.stock - order.amount);

  const days = daysOf(order);
  if (order.type === "GuardPeriod") addGuardDays(member, days);
  // A NewVIP order of someone already in service falls through to prolongService.
  if (order.type === "NewVIP" && member.vipType === 1) {
    beginService(member, days);
    rewardMembership(member, order);
  } else if (isService(order)) prolongService(member, days);
}
