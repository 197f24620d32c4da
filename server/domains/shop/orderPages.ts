/*
 * Answers the order pages: lists and shows a member's orders, and carries out what the buyer does
 * with them short of paying. Orders are looked up through the functions of orders.ts, which search
 * one member's list and first cancel what is overdue, so the states tested here are up to date.
 * The handlers change the found order in place. Lists, details and the payment prompt share record
 * for their common fields.
 */
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { OrderDetail, OrderListItem } from "@/types/order";
import { on } from "../../api";
import { timeText } from "../../history";
import { matching, pageOf } from "../../lists";
import { refuse } from "../../refusal";
import { dietitianOf } from "../dietitians";
import type { Member } from "../members";
import {
  bigTypeCodes,
  discountOf,
  moneyOf,
  type Order,
  orderOf,
  ordersOf,
  orderTypes,
  type Parcel,
  payableOrderOf,
  realMoneyOf,
  realPointOf,
  stageOffers,
  unpaidOrderOf,
} from "./orders";
import { received } from "./parcels";
import { canRefund } from "./refundSums";

/**
 * Compares calendar days, not 24 hours: after a reminder at 23:59 the next is possible at 00:01.
 * Without any reminder it is false.
 */
const isToday = (order: Order) => order.remindedAt?.isSame(dayjs(), "day") ?? false;

const record = (order: Order) => ({
  id: order.id,
  type: order.type,
  bigType: order.bigType,
  orderStatus: order.status,
  createTime: timeText(order.createdAt),
  objectImagePath: order.goods.picture,
  objectName: order.goods.name,
  specName: order.goods.specName,
  price: order.goods.price,
  amount: order.amount,
  couponMoney: discountOf(order),
  realMoney: realMoneyOf(order),
  realPoint: realPointOf(order),
});

const listItem = (order: Order): OrderListItem => ({
  ...record(order),
  typeStr: orderTypes[order.type].name,
  money: moneyOf(order),
  isRemind: isToday(order),
  commentCount: order.status === 5 ? order.rating?.text : null,
  commentMediaList: order.status === 5 ? order.rating?.media : null,
});

/**
 * Turns "2.商品与描述不符" into "商品与描述不符"; a reason without a leading number stays as it is.
 */
const withoutNumber = (reason: string) => reason.replace(/^\d+\./, "");

function detail(member: Member, order: Order): OrderDetail {
  // Any of these may be missing, and then the fields taken from it are undefined. The audit fields
  // need a refused refund, and refundTime one that has been paid back.
  const { address, refund, referrer, parcel } = order;
  return {
    ...record(order),
    point: order.goods.point,
    describe: parcel?.nodes[0]?.nodeStr,
    expressType: order.expressType,
    userName: address?.userName,
    mobile: address?.mobile,
    fullAddress: address?.fullAddress,
    isDefault: address?.isDefault,
    tabName: address?.tagList?.[0],
    recommendUserNickName: referrer?.nickName,
    recommendUserImagePath: referrer?.imagePath,
    isRefund: canRefund(member, order),
    applyRefundNotes: refund?.reasons.map(withoutNumber).join("；"),
    applyRefundTime: refund && timeText(refund.appliedAt),
    refundTime: refund?.paidBackAt && timeText(refund.paidBackAt),
    applyRefundAuditNotes: refund?.refusal?.notes,
    applyRefundAuditTime: refund?.refusal && timeText(refund.refusal.at),
  };
}

/**
 * Narrows the type too: callers get a parcel that is surely there, which order.parcel alone
 * doesn't promise.
 */
function parcelOf(member: Member, orderId: string): { order: Order; parcel: Parcel } {
  const order = orderOf(member, orderId);
  if (!order.parcel) throw refuse("没有找到该订单的物流信息");
  return { order, parcel: order.parcel };
}

const deliveryStatus: Record<Parcel["state"], number> = { packing: -1, sent: 3, received: 7 };

export const handlers = [
  on($baseUrl.getOrderListRecord).forMember(({ member, data }) => {
    const { keyword, orderStatus, orderType } = data;
    // An empty orderStatus or an empty list of types leaves that test out. The text "0" is truthy
    // and so still selects the cancelled orders.
    const wanted = ordersOf(member).filter(
      ({ status, type }) =>
        (!orderStatus || status === Number(orderStatus)) &&
        (!orderType.length || orderType.includes(type)),
    );
    const found = matching(wanted, keyword, ({ goods }) => [goods.name]);
    return pageOf(found.map(listItem), data.page, data.pageSize);
  }),

  on($baseUrl.getOrderDetails).forMember(({ member, data }) =>
    detail(member, orderOf(member, data.orderId)),
  ),

  on($baseUrl.confirmPay).forMember(({ member, data }) => {
    const order = payableOrderOf(member, data.orderId);
    const realMoney = realMoneyOf(order);
    // Nothing is settled yet. For 600 yuan the offer over 6 months is 600 / 6 + 600 * 0.006 =
    // 103.6 a month; below 500 yuan the list is empty.
    return { id: order.id, realMoney, huaBeiList: stageOffers(realMoney), weAppOpenId: null };
  }),

  /** One that she can pay: for a goal, others do. */
  on($baseUrl.getToPayOrderInfo).forMember(({ member, data }) => {
    // The list runs from new to old, so this finds the latest unpaid order for the product. Having
    // none is a normal answer here, hence null and no refusal.
    const order = ordersOf(member).find(
      ({ status, type, goods }) =>
        status === 1 && goods.productId === data.productId && type !== "Dream",
    );
    if (!order) return null;
    const { id, objectImagePath, objectName, specName, price, amount, realMoney } = record(order);
    return {
      ...{ id, objectImagePath, objectName, specName, price, amount, realMoney },
      money: moneyOf(order),
    };
  }),

  on($baseUrl.updateCancelOrder).forMember(({ member, data }) => {
    unpaidOrderOf(member, data.orderId).status = 0;
  }),

  on($baseUrl.deleteOrder).forMember(({ member, data }) => {
    const order = orderOf(member, data.orderId);
    if (order.status !== 0 && order.status !== 7) throw refuse("该订单还不能删除");
    // ordersOf makes no copy, so the splice acts on the list it returns. orderOf found the order
    // through the same function, which is why indexOf can look it up by identity.
    const own = ordersOf(member);
    own.splice(own.indexOf(order), 1);
  }),

  on($baseUrl.urgedOrder).forMember(({ member, data }) => {
    const order = orderOf(member, data.orderId);
    if (order.status !== 2) throw refuse("商品已发货");
    if (isToday(order)) throw refuse("今天已经提醒过了", 500);
    order.remindedAt = dayjs();
  }),

  on($baseUrl.updateConfirmGoods).forMember(({ member, data }) => {
    const { order, parcel } = parcelOf(member, data.orderId);
    if (parcel.state === "packing") throw refuse("商品还未发货");
    // An order whose refund is under way keeps its status. Its refund.from moves from 3 to 4
    // instead, so that withdrawing the request doesn't bring it back as still travelling.
    if (order.status === 3) order.status = 4;
    if (order.refund?.from === 3) order.refund.from = 4;
    // received puts a new node on top, so a second confirmation must not run it again.
    if (parcel.state !== "received") order.parcel = received(parcel);
  }),

  on($baseUrl.selectOrderLogistics).forMember(({ member, data }) => {
    const { order, parcel } = parcelOf(member, data.orderId);
    // While the parcel is being packed it has no number, and expName is left undefined along with
    // it.
    return {
      deliveryStatus: deliveryStatus[parcel.state],
      expName: parcel.number && "顺丰速运",
      number: parcel.number,
      fullAddress: order.address?.fullAddress,
      logisticsInfoItem: parcel.nodes,
    };
  }),

  /** The app sends no sign-in with certainty: without one there is no answer. */
  on($baseUrl.applyPay_orderInfo).forMember(({ member, data }) => {
    const { type, bigType } = orderOf(member, data.orderId);
    return {
      orderType: orderTypes[type].code,
      orderBigType: bigTypeCodes[bigType],
      isBindDietitian: dietitianOf(member) ? 1 : 0,
    };
  }),
];
