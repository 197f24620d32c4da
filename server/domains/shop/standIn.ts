import type { FastifyInstance } from "fastify";
import { memberWith } from "../members";
import { orderOf } from "./orders";
import { send } from "./parcels";

export function standIn(server: FastifyInstance) {
  /** The shop sends an order's parcel. */
  server.post<{ Body: { phone: string; orderId: string } }>(
    "/stand-in/ship",
    async ({ body: { phone, orderId } }) => {
      send(orderOf(memberWith(phone), orderId));
      return {};
    },
  );
}
