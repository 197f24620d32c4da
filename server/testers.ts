import type { FastifyInstance } from "fastify";
import { beginSamples } from "./domains/members";
import { journal } from "./journal";
import { forgetLater } from "./later";
import { resetRecords } from "./records";
import { endAllSessions } from "./sessions";

/** Lines for tests, beside those that the domains bring. */
export function serveTesters(server: FastifyInstance) {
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
