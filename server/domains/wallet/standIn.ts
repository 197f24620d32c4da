import type { FastifyInstance } from "fastify";
import { memberWith } from "../members";
import { reviewRealName } from "./realNames";
import { reviewWithdrawal } from "./withdrawals";

interface Review {
  phone: string;
  isApproved: boolean;
  notes?: string;
}

/** What the wallet's reviewer decides. */
export function standIn(server: FastifyInstance) {
  server.post<{ Body: Review }>("/stand-in/review-withdrawal", async ({ body }) => {
    reviewWithdrawal(memberWith(body.phone), body.isApproved, body.notes ?? "");
    return {};
  });
  server.post<{ Body: Review }>("/stand-in/review-identity", async ({ body }) => {
    reviewRealName(memberWith(body.phone), body.isApproved);
    return {};
  });
}
