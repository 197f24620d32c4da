/*
 * Adds the routes by which tests play the shop: sending an order, taking goods back, paying a
 * refund or refusing it. Each finds the member by phone and the order through her, then calls the
 * matching function, whose refusals become those of the route.
 */
import type { FastifyInstance } from "fastify";
import { type Member, memberWith } from "../members";
import { type Order, orderOf } from "./orders";
import { send } from "./parcels";
import { payBack, refuseRefund, takeBack } from "./refunds";

/**
 * The notes matter only for refuse-refund; missing or empty ones are replaced by a fixed sentence.
 */
interface Task {
  phone: string;
  orderId: string;
  /** Why a refund is refused. */
  notes?: string;
}

/** What the shop does with an order. */
const lines: Record<string, (order: Order, member: Member, task: Task) => void> = {
  ship: send,
  "take-back": takeBack,
  "pay-back": (order, member) => payBack(member, order),
  "refuse-refund": (order, _, { notes }) => refuseRefund(order, notes || "商品已拆封使用"),
};

export function standIn(server: FastifyInstance) {
  for (const [line, act] of Object.entries(lines)) {
    server.post<{ Body: Task }>(`/stand-in/${line}`, async ({ body }) => {
      const member = memberWith(body.phone);
      act(orderOf(member, body.orderId), member, body);
      return {};
    });
  }
}
