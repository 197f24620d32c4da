/*
 * Leads a refund from the offer to its end. An application fills order.refund and sets the order
 * to status 6; from there payBack leads to 7, refuseRefund to 8, and cancelling back to the status
 * before. What she sends back moves on its own track from awaited through sent to received. The
 * handlers are the member's side, while the exported functions are the shop's.
 */
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { OrderRefund, RefundApplication, RefundInfo } from "@/types/refund";
import { on } from "../../api";
import { timeText } from "../../history";
import { refuse } from "../../refusal";
import { earnCoins } from "../coins";
import { groupsOf } from "../chat/seeds";
import { cutGuardDays } from "../guardPeriod";
import type { Member } from "../members";
import { cutService, daysLeft, endService, graduate } from "../service";
import {
  daysOf,
  discountOf,
  isService,
  isServing,
  type Order,
  orderOf,
  ordersOf,
  realMoneyOf,
  type Refund,
} from "./orders";
import { sendSoon } from "./parcels";
import { bringsKit, canRefund, daysLeftOf, hasKit, KIT_FEE, refundPriceOf } from "./refundSums";

/**
 * The place of a text gives its number, so a new one in the middle renumbers all that follow, with
 * the closing entry that numbered adds.
 */
const leaving = [
  "减脂效果没有达到预期",
  "餐单坚持不下来",
  "工作太忙，没有时间记录",
  "教练回复不够及时",
  "身体原因，需要暂停",
];
const returning = ["拍错了、不想要了", "商品与描述不符", "商品有破损", "迟迟没有发货"];

/** The app takes what stands before the point for the number. */
const numbered = (texts: string[]) =>
  Object.fromEntries([...texts, "其他"].map((text, place) => [place + 1, `${place + 1}.${text}`]));

/**
 * An order without a parcel is told as 0 too, the same as one being packed.
 */
const parcelStatus = { packing: 0, sent: 1, received: 2 };

/** What offer and application have in common. */
const basis = (order: Order) => ({
  type: order.type,
  unit: "天",
  objectValue: daysOf(order),
  guardDays: daysOf(order),
  showTime: timeText(order.createdAt),
  discountMoney: discountOf(order),
  realPrice: realMoneyOf(order),
  reduceToolMoney: bringsKit(order) ? KIT_FEE : 0,
});

/**
 * The sum follows returnsKit, but isRefund doesn't: canRefund reckons as if the kit came back. An
 * order can thus be refundable while the offered sum without the kit is 0.
 */
const offer = (member: Member, order: Order, returnsKit: boolean): OrderRefund => ({
  ...basis(order),
  orderStatus: order.status,
  isRefund: canRefund(member, order),
  imagePath: order.goods.picture,
  productName: order.goods.name,
  specName: order.goods.specName,
  price: order.goods.price,
  amount: order.amount,
  expressStatus: order.parcel ? parcelStatus[order.parcel.state] : 0,
  refundPrice: refundPriceOf(member, order, returnsKit),
  refundNote: "退款将在审核通过后1～3个工作日内原路退回",
  reasonList: numbered(isService(order) ? leaving : returning),
});

/** Of goods the buyer names the sum, which she has settled with the shop. */
function sumFor(member: Member, order: Order, wanted: RefundApplication): number {
  // For other types the sum that the app sends is ignored and reckoned here.
  if (order.type !== "Ordinary") return refundPriceOf(member, order, wanted.isReduceTool);
  const sum = Number(wanted.refundPrice);
  // Tests the number as it is written out: 12.5 passes, while 12.345, 0, negative numbers and NaN
  // don't.
  const isSum = /^\d+(\.\d{1,2})?$/.test(String(sum)) && sum > 0;
  // The whole sum paid is still allowed, anything above it not.
  if (!isSum || sum > realMoneyOf(order)) throw refuse("退款金额不正确");
  return sum;
}

function refundOf(order: Order): Refund {
  if (!order.refund) throw refuse("该订单没有退款申请");
  return order.refund;
}

const states: Partial<Record<Order["status"], RefundInfo["status"]>> = { 6: 0, 7: 1, 8: 2 };
const wayBack = { awaited: 0, sent: 1, received: 2 } as const;

/**
 * Needs an application and refuses without one. A logisticsStatus of -1 means that nothing has to
 * be sent back, unlike 0, where the parcel is awaited.
 */
function progress(member: Member, order: Order): RefundInfo {
  const refund = refundOf(order);
  return {
    ...basis(order),
    status: states[order.status] ?? 0,
    logisticsStatus: refund.wayBack ? wayBack[refund.wayBack] : -1,
    refundTime: refund.paidBackAt && timeText(refund.paidBackAt),
    applyRefundTime: timeText(refund.appliedAt),
    applyRefundAuditTime: refund.refusal && timeText(refund.refusal.at),
    applyRefundAuditNotes: refund.refusal?.notes,
    userType: member.vipType,
    refundPoint: order.coins ?? 0,
    deductionMoney: order.coins ? order.discount : 0,
    isReduceTool: refund.returnsKit ?? null,
    isRefundTool: refund.wayBack !== undefined,
    refundPrice: refund.money,
    refundNotes: "退款将原路退回到你的付款账户",
    reasonList: refund.reasons,
    suggest: refund.suggest,
  };
}

/** A service ends with its last day; whoever was served by another order has graduated. */
function takeDays(member: Member, order: Order) {
  // Takes away just the days that this order still has; days from other orders stay, and with them
  // the service goes on.
  cutService(member, daysLeftOf(member, order));
  if (daysLeft(member)) return;
  // No days are left at all. Another serving order makes her a graduate; without one the service
  // ends and her chat groups go.
  if (ordersOf(member).some((other) => other !== order && isServing(other))) {
    graduate(member);
    return;
  }
  endService(member);
  // Empties the list in place, so it works on the very array that groupsOf hands out.
  groupsOf(member).splice(0);
}

/**
 * The status check keeps an order from being paid back twice: the first time sets it to 7, and the
 * next call is refused before days, coupon or coins are touched again.
 */
export function payBack(member: Member, order: Order) {
  const refund = refundOf(order);
  if (order.status !== 6) throw refuse("该订单没有退款申请");
  if (isService(order)) takeDays(member, order);
  refund.paidBackAt = dayjs();
  order.status = 7;
  // The coupon is freed only when all the money goes back. If 100 of 179 is refunded, it stays
  // spent.
  if (order.coupon && refund.money === realMoneyOf(order)) {
    order.coupon.spentOn = undefined;
    order.coupon = undefined;
  }
  if (order.type === "GuardPeriod") cutGuardDays(member, daysLeftOf(member, order));
  // Coins come back in full, even if only a part of the money does.
  if (order.coins) earnCoins(member, order.coins, `退款返还：${order.goods.name}`);
}

export function refuseRefund(order: Order, notes: string) {
  if (order.status !== 6) throw refuse("该订单没有退款申请");
  refundOf(order).refusal = { notes, at: dayjs() };
  // Status 8 is among the refundable ones, so she may apply again after a refusal.
  order.status = 8;
  sendSoon(order);
}

export function takeBack(order: Order) {
  const refund = refundOf(order);
  // A parcel has to be reported by the member first; an awaited one can't be taken back.
  if (order.status !== 6 || refund.wayBack !== "sent") throw refuse("没有寄回的包裹");
  refund.wayBack = "received";
}

export const handlers = [
  on($baseUrl.getOrderRefund).forMember(({ member, data }) =>
    offer(member, orderOf(member, data.orderId), data.isReduceTool === "true"),
  ),

  on($baseUrl.refundSubmit).forMember(({ member, data }) => {
    const order = orderOf(member, data.orderId);
    if (order.status === 6) throw refuse("该订单已有退款申请");
    if (!canRefund(member, order)) throw refuse("当前订单不满足退款条件");
    // Undefined means that there was no kit to decide about, which progress tells as null, unlike
    // a plain false for a kit she keeps.
    const returnsKit = hasKit(order) ? data.isReduceTool : undefined;
    const sendsBack = returnsKit || (order.type === "Ordinary" && data.isRefundTool);
    // The whole object is built before it is assigned, so a sum that sumFor refuses leaves the
    // former refund in place. The status in from has to be read before it becomes 6, or cancelling
    // would lead nowhere.
    order.refund = {
      reasons: data.reasonList.map(String),
      suggest: data.suggest,
      money: sumFor(member, order, data),
      appliedAt: dayjs(),
      from: order.status,
      returnsKit,
      wayBack: sendsBack ? "awaited" : undefined,
      earlier: order.refund,
    };
    order.status = 6;
  }),

  on($baseUrl.getRefundInfo).forMember(({ member, data }) =>
    progress(member, orderOf(member, data.orderId)),
  ),

  on($baseUrl.writeOrderNo).forMember(({ member, data }) => {
    const order = orderOf(member, data.orderId);
    const refund = refundOf(order);
    // Works once: after the number is given the state is sent, and a second number is refused.
    if (order.status !== 6 || refund.wayBack !== "awaited") throw refuse("该订单无需寄回商品");
    const [company, number] = [data.expressName.trim(), data.logisticsOrderNo.trim()];
    if (!company || !number) throw refuse("请填写快递公司名称和快递单号");
    Object.assign(refund, { wayBack: "sent", parcel: `${company} ${number}` });
  }),

  on($baseUrl.cancelRefundOrder).forMember(({ member, data }) => {
    const order = orderOf(member, data.orderId);
    const refund = refundOf(order);
    if (order.status !== 6) throw refuse("该订单没有退款申请");
    // Undoes the application entirely. If a refused order (8) was applied for again and that is
    // cancelled, it is 8 again, with the earlier refusal in place.
    order.status = refund.from;
    order.refund = refund.earlier;
    sendSoon(order);
  }),
];
