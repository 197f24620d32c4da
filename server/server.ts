import { existsSync } from "node:fs";
import type { IncomingMessage, ServerResponse } from "node:http";
import { fileURLToPath } from "node:url";
import multipart from "@fastify/multipart";
import fileServer from "@fastify/static";
import webSocket from "@fastify/websocket";
import createServer, { type FastifyInstance } from "fastify";
import { serveApi } from "./apiRoutes";
import { serveClips } from "./clips";
import { loadDomains } from "./domains";
import { beginSamples } from "./domains/members";
import { servePictures, serveStills } from "./pictures";
import { Refusal } from "./refusal";
import { findSession } from "./sessions";
import { serveSharedLinks } from "./sharedLinks";
import { openSockets } from "./sockets";
import { serveTesters } from "./testers";
import { serveUploads } from "./uploads";

const megabyte = 1024 * 1024;

export interface ServerOptions {
  /** The folder of the built app. */
  builtApp?: string;
  /** Answers whatever is none of the server's own business, in place of the built app. */
  serveApp?: (request: IncomingMessage, response: ServerResponse) => void;
}

/**
 * The stand-in server, ready to listen or to be asked by a test. It writes no request log, since
 * some addresses carry tokens and passwords.
 */
export async function buildServer({
  builtApp = fileURLToPath(new URL("../dist", import.meta.url)),
  serveApp,
}: ServerOptions = {}): Promise<FastifyInstance> {
  const server = createServer({
    forceCloseConnections: true,
    routerOptions: {
      // Gives plain strings, never lists: of `a=1&a=2` only the last value, 2, remains.
      querystringParser: (text) => Object.fromEntries(new URLSearchParams(text)),
    },
  });

  server.setErrorHandler<Error & { statusCode?: number }>((failure, _request, reply) => {
    if (failure instanceof Refusal) {
      // The refusal's own code travels in the body: a 501 is sent with status 400, and only 401 is
      // also the status.
      return reply
        .code(failure.code === 401 ? 401 : 400)
        .send({ code: failure.code, data: failure.data });
    }
    const status = failure.statusCode ?? 500;
    if (status >= 500) console.error(failure);
    const data = status === 413 ? "文件太大了" : "服务器开小差了，请稍后再试";
    return reply.code(status).send({ code: status, data });
  });

  await server.register(multipart, { limits: { fileSize: 200 * megabyte } });
  // Has to precede the socket routes, since the plugin handles only those added after it.
  await server.register(webSocket);
  await serveClips(server);
  serveStills(server);
  await serveUploads(server);
  const domains = await loadDomains();
  // `records.ts` can seed only what loaded modules have registered, so the domains come first.
  beginSamples();
  await server.register(async (routes) => {
    openSockets(routes);
    // Refuses nobody: without a session it just skips the catching up. The hook holds for this
    // inner scope alone.
    routes.addHook("preHandler", async ({ headers }) => {
      const member = findSession(headers.token)?.member;
      if (member) for (const domain of domains) domain.catchUp?.(member);
    });
    serveApi(
      routes,
      domains.flatMap(({ handlers = [] }) => handlers),
    );
    serveTesters(routes);
    for (const domain of domains) domain.standIn?.(routes);
    await servePictures(routes);
    serveSharedLinks(routes);
  });

  if (serveApp) {
    server.setNotFoundHandler((request, reply) => {
      // Tells Fastify that the raw response is answered elsewhere, so that it doesn't send a reply
      // too.
      reply.hijack();
      serveApp(request.raw, reply.raw);
    });
  } else if (existsSync(builtApp)) {
    await server.register(fileServer, { root: builtApp, decorateReply: false });
  }
  return server;
}
