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
import { type Order, orders } from "./orders";

/** What the payment providers were asked to collect, by an id that is good for one payment. */
const openPayments = shared(() => new Map<string, { order: Order; userId: string }>());

export const handlers = [
  on($baseUrl.wxPay).forMember(({ member, data }): StandInOrder => {
    const order = orders(member).find(({ id }) => id === String(data.orderId));
    if (!order) throw refuse("订单不存在");
    if (order.isPaid) throw refuse("订单已支付");
    if (data.stages && !order.huaBei.some(({ stage }) => stage === data.stages)) {
      throw refuse("该订单不支持所选分期");
    }
    const orderId = randomUUID();
    openPayments().set(orderId, { order, userId: member.id });
    return { orderId, money: order.money };
  }),
];

/** The provider's report: nothing else makes an order paid. */
function settlePayment({ orderId, result }: PaymentReport) {
  const payment = openPayments().get(orderId);
  if (!payment || payment.order.isPaid) throw refuse("支付单已失效");
  openPayments().delete(orderId);
  payment.order.isPaid = result === "paid";
  journal().push({
    kind: "payment",
    userId: payment.userId,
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
