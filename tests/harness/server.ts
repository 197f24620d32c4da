import type { AddressInfo } from "node:net";
import type { FastifyInstance } from "fastify";
import { vi } from "vitest";
import { seed as reminders } from "../../server/domains/reminders/records";
import { resetRecords } from "../../server/records";
import { buildServer } from "../../server/server";
import { PATIENCE_MS } from "./patience";

// At a full hour, a reminder's banner would lie over the page that a flow taps.
reminders.status = 0;

/** A stand-in server of the test file's own, with fresh records. */
export class FlowServer {
  private running?: FastifyInstance;
  private port = 0;

  constructor(private readonly builtApp: string) {}

  get origin() {
    return `http://127.0.0.1:${this.port}`;
  }

  /** Listens where it did before, if it was stopped. */
  async start() {
    this.running = await buildServer({ builtApp: this.builtApp });
    await this.running.listen({ host: "127.0.0.1", port: this.port });
    this.port = (this.running.server.address() as AddressInfo).port;
  }

  /** Acts on it as somebody else does: another phone, the dietitian, the publisher. */
  async post(path: string, record: object) {
    const reply = await fetch(this.origin + path, {
      method: "POST",
      headers: { "content-type": "application/json" },
      body: JSON.stringify(record),
    });
    return reply.json();
  }

  /** What shows in no page. */
  async journal(kind: string) {
    return (await fetch(`${this.origin}/stand-in/journal?kind=${kind}`)).json();
  }

  /** The code in the last SMS to a number, once one has come. */
  smsCode(mobile: string): Promise<string> {
    const read = async () => {
      const messages: { mobile: string; digits: string }[] = await this.journal("sms");
      return messages.filter((message) => message.mobile.endsWith(mobile)).at(-1)?.digits;
    };
    return vi.waitUntil(read, { timeout: PATIENCE_MS });
  }

  /** What it kept in memory is gone, sign-ins too. */
  async stop() {
    await this.running?.close();
    this.running = undefined;
    resetRecords();
  }
}
