import type { FastifyRequest } from "fastify";

/** The address under which a caller reached this server. */
export const originOf = (request: FastifyRequest) => `${request.protocol}://${request.host}`;

/**
 * Records name pictures and files by their path, also behind the address of the app's web page.
 * Every caller gets addresses that it can reach.
 */
export const toJson = (message: unknown, origin: string) =>
  JSON.stringify(message).replace(
    /("|\/web-view\?url=)(?=\/(up|uploads|app\/emoji|pc\/img|stand-in)\/)/g,
    (before) => before + origin,
  );
