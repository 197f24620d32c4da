/*
 * Opens payments for orders and settles them when the provider reports back. The wxPay handler
 * keeps order, member and sum under a fresh id, and standIn adds the route on which the report
 * arrives with that id. settlePayment then checks that the order is still due on the same terms,
 * uses up the id and, if the result is paid, settles the order.
 */
import { randomUUID } from "node:crypto";
import type { FastifyInstance } from "fastify";
import { $baseUrl } from "@/api/baseUrl";
import {
  type PaymentReport,
  serverLines,
  type StandInOrder,
} from "@/platform/phone/standIn/serverLines";
import { on } from "../api";
import { journal } from "../journal";
import { shared } from "../records";
import { refuse } from "../refusal";
import type { Member } from "./members";
import { coinBalance } from "./coins";
import { beansOf, type Order, realMoneyOf, stageOffers, payableOrderOf } from "./shop/orders";
import { settle } from "./shop/paid";
import { checkBeans } from "./shop/placing";

/** What the payment providers were asked to collect, by an id that is good for one payment. */
const openPayments = shared(
  () => new Map<string, { order: Order; member: Member; money: number }>(),
);

export const handlers = [
  on($baseUrl.wxPay).forMember(({ member, data }): StandInOrder => {
    const order = payableOrderOf(member, data.orderId);
    checkBeans(member, beansOf(order));
    const money = realMoneyOf(order);
    // Only a request that names a number of stages is checked, against the offers for the sum that
    // is really due.
    if (data.stages && !stageOffers(money).some(({ stage }) => stage === data.stages)) {
      throw refuse("该订单不支持所选分期");
    }
    const orderId = randomUUID();
    // The sum is kept as it was asked for, so that isStillDue can notice if the order's price has
    // changed since.
    openPayments().set(orderId, { order, member, money });
    return { orderId, money };
  }),
];

/** Its coupon or its beans may have paid for another order meanwhile. */
const isStillDue = ({ order, member, money }: { order: Order; member: Member; money: number }) =>
  realMoneyOf(payableOrderOf(member, order.id)) === money && coinBalance(member) >= beansOf(order);

/** The provider's report: nothing else makes an order paid. */
function settlePayment({ orderId, result }: PaymentReport) {
  const payment = openPayments().get(orderId);
  if (!payment || !isStillDue(payment)) throw refuse("支付单已失效");
  // Removed before settling, so a second report with this id is refused. A failed payment uses up
  // its id as well, and another try needs a new one from wxPay.
  openPayments().delete(orderId);
  if (result === "paid") settle(payment.order, payment.member);
  // Written for every accepted report, whether paid or not.
  journal().push({
    kind: "payment",
    userId: payment.member.id,
    orderId: payment.order.id,
    result,
  });
}

export function standIn(server: FastifyInstance) {
  server.post<{ Body: PaymentReport }>(serverLines.payment, async ({ body }) => {
    settlePayment(body);
    return {};
  });
}
