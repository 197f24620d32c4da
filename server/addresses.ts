import type { FastifyRequest } from "fastify";

/** The address under which a caller reached this server. */
export const originOf = (request: FastifyRequest) => `${request.protocol}://${request.host}`;

/** Records name pictures and files by their path; every caller gets addresses that it can reach. */
export const toJson = (message: unknown, origin: string) =>
  JSON.stringify(message).replace(
    /"(?=\/(up|uploads|app\/emoji|pc\/img|stand-in)\/)/g,
    () => `"${origin}`,
  );
