import type { FastifyInstance } from "fastify";
import type { Handler } from "./api";
import type { Member } from "./domains/members";
import { modulesIn } from "./modules";

/** What the files in `domains/` may export for the server to serve. */
interface Domain {
  /** Answers to the app. */
  handlers?: Handler[];
  /** Lines under `/stand-in/`, for what surrounds the real system: providers, other people. */
  standIn?(server: FastifyInstance): void;
  /** What the time that has passed does to a member's records, before each of her requests. */
  catchUp?(member: Member): void;
}

export const loadDomains = () => modulesIn<Domain>(new URL("./domains/", import.meta.url));
