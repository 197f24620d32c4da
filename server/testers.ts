import type { FastifyInstance } from "fastify";
import { beginSamples } from "./domains/members";
import { journal } from "./journal";
import { forgetLater } from "./later";
import { resetRecords } from "./records";
import { endAllSessions } from "./sessions";

/** Lines for tests, beside those that the domains bring. */
export function serveTesters(server: FastifyInstance) {
  // The same browser shows other sites, which may not steer this one. Tools name no origin.
  server.addHook("onRequest", async ({ routeOptions, host, headers }, reply) => {
    const { origin } = headers;
    const isForeign = origin !== undefined && origin.replace(/^https?:\/\//, "") !== host;
    if (isForeign && routeOptions.url?.startsWith("/stand-in/")) return reply.code(403).send();
  });
  server.addHook("onClose", async () => forgetLater());

  server.get<{ Querystring: { kind?: string } }>("/stand-in/journal", async ({ query }) =>
    journal().filter(({ kind }) => !query.kind || kind === query.kind),
  );

  server.post("/stand-in/reset", async () => {
    forgetLater();
    endAllSessions();
    resetRecords();
    beginSamples();
    return {};
  });
}
