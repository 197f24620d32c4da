/*
 * Offers routes through which tests and the imitated phone cause what would otherwise come from
 * outside, such as a payment's result or a new update. The handlers hand the work to the domains
 * and sessions and hold no state of their own. What they refuse is thrown and becomes a reply in
 * the server's error handler.
 */
import type { FastifyInstance } from "fastify";
import {
  type AccountReply,
  type AccountRequest,
  type IdentityReply,
  type IdentityRequest,
  type PaymentReport,
  serverLines,
} from "@/platform/phone/standIn/serverLines";
import { dietitianWrites } from "./domains/chat";
import { findMember, mobileKey } from "./domains/members";
import { settlePayment } from "./domains/payment";
import { isOffer, newPackage, publisherKey, update } from "./domains/updates";
import { vouch } from "./identities";
import { journal } from "./journal";
import { resetRecords } from "./records";
import { refuse } from "./refusal";
import { endAllSessions, openSession } from "./sessions";

function memberWith(phone: string) {
  // Compares keys, since members keep their number in the form that `mobileKey` gives.
  const member = findMember(({ mobile }) => mobile === mobileKey({ mobile: phone }));
  if (!member) throw refuse("没有这个账号");
  return member;
}

/** What stands around the real system and is only imitated here: providers, publisher, testers. */
export function standIn(server: FastifyInstance) {
  server.post<{ Body: PaymentReport }>(serverLines.payment, async ({ body }) => {
    settlePayment(body);
    return {};
  });

  server.post<{ Body: IdentityRequest }>(
    serverLines.identity,
    async ({ body }): Promise<IdentityReply> => ({ proof: vouch(body.provider, body.openId) }),
  );

  /** Leaves the account's other phones signed in, unlike a sign-in through the app. */
  server.post<{ Body: AccountRequest }>(
    serverLines.signIn,
    async ({ body }): Promise<AccountReply> => ({
      token: openSession(memberWith(body.phone), body.clientId).token,
    }),
  );

  server.get(serverLines.publisherKey, async () => publisherKey());

  // The mere presence of `forged` counts: `?forged` gives an empty text, which isn't undefined,
  // and so does `?forged=false` ask for a forged package.
  server.get<{ Querystring: { forged?: string } }>("/stand-in/package", async (request, reply) => {
    reply.type("application/octet-stream");
    return newPackage(request.query.forged !== undefined);
  });

  server.post<{ Body: { offer: string } }>("/stand-in/update", async ({ body }) => {
    // The body's type is not checked at run time, so an unknown offer has to be stopped before it
    // is stored.
    if (!isOffer(body.offer)) throw refuse("没有这种更新");
    update().offer = body.offer;
    return {};
  });

  /** The dietitian writes to a member. */
  server.post<{ Body: { phone: string; text: string } }>("/stand-in/chat", async ({ body }) =>
    dietitianWrites(memberWith(body.phone), body.text),
  );

  // With `?kind=sms` only the codes sent by SMS are listed, without a kind everything.
  server.get<{ Querystring: { kind?: string } }>("/stand-in/journal", async ({ query }) =>
    journal().filter(({ kind }) => !query.kind || kind === query.kind),
  );

  server.post("/stand-in/reset", async () => {
    // Must come before the records are reset: afterwards the list of sessions is empty, and their
    // open lines could no longer be found and closed.
    endAllSessions();
    resetRecords();
    return {};
  });
}
