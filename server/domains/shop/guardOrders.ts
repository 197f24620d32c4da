/*
 * Quotes and sells guard periods, where coins can stand for part of the price. Both handlers price
 * a unit through offerOf. The paying one works the offer out afresh, since the coin balance may
 * have changed after the quote, refuses a sum that no longer agrees, and leaves an order waiting
 * for its money.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { GuardPackage } from "@/types/guardPeriod";
import { on } from "../../api";
import { refuse } from "../../refusal";
import { coinBalance } from "../coins";
import type { Member } from "../members";
import { type Unit, type Ware, wares } from "./catalogue";
import { realMoneyOf, stageOffers } from "./orders";
import { place } from "./placing";

const COINS_PER_YUAN = 20;
/** Coins pay for a fifth at most. */
const MOST_OF_PRICE = 0.2;

function guardWare(): Ware {
  const ware = wares().find(({ type }) => type === "GuardPeriod");
  if (!ware) throw refuse("守护期暂未开售");
  return ware;
}

function offerOf(member: Member, usesCoins: boolean, unit: Unit): GuardPackage {
  const { id, price, days = 0 } = unit;
  const most = Math.floor(price * MOST_OF_PRICE);
  // The smaller of two limits, in whole yuan. For a price of 279 the cap is floor(55.8) = 55, and
  // 500 coins are worth 25, so 25 yuan come off, 500 coins are used and 254 yuan remain.
  const yuan = usesCoins ? Math.min(most, Math.floor(coinBalance(member) / COINS_PER_YUAN)) : 0;
  return {
    day: days,
    originalMoney: price,
    discountMoney: yuan,
    discountOfPoint: yuan * COINS_PER_YUAN,
    realMoney: price - yuan,
    specId: id,
  };
}

export const handlers = [
  on($baseUrl.getBuyGuardInfo).forMember(({ member, data }) => {
    const ware = guardWare();
    return {
      guardList: ware.units.map((unit) => offerOf(member, data.isUsePoint === "true", unit)),
      productId: ware.id,
      pointBalance: coinBalance(member),
    };
  }),

  on($baseUrl.payByGuard).forMember(({ member, data }) => {
    const ware = guardWare();
    const unit = ware.units.find(({ id }) => id === data.specId);
    if (!unit || data.productId !== ware.id) throw refuse("请选择守护期天数");
    const offer = offerOf(member, data.discountPoint > 0, unit);
    if (offer.realMoney !== data.realPay) throw refuse("优惠金额已变化，请重新选择");
    const { discountMoney, discountOfPoint: coins } = offer;
    // place spreads these last, so they replace its zero discount. The coins leave the balance
    // later, in settle.
    const order = place(member, { ware, unit }, undefined, { discount: discountMoney, coins });
    const realMoney = realMoneyOf(order);
    return { id: order.id, realMoney, huaBeiList: stageOffers(realMoney), weAppOpenId: null };
  }),
];
