import type { FastifyInstance, FastifyRequest } from "fastify";
import type { WebSocket } from "ws";
import { originOf, toJson } from "./addresses";
import { refuse } from "./refusal";
import type { Line } from "./lines";
import { findSession, pushLinesTo, type Session } from "./sessions";

const lineOver = (socket: WebSocket, origin: string): Line<object> => ({
  send: (message) => socket.send(toJson(message, origin)),
  close: () => socket.close(),
});

function sessionOf(request: FastifyRequest<{ Params: { token: string } }>): Session {
  const session = findSession(request.params.token);
  if (!session) throw refuse("登录已失效，请重新登录", 401);
  return session;
}

/** The sockets of the app, and the push service's line to the stand-in phone. */
export function openSockets(server: FastifyInstance) {
  const lines = { linkChatWebSocket: "chat", linkInformWebSocket: "notice" } as const;
  for (const [path, name] of Object.entries(lines)) {
    server.get<{ Params: { token: string } }>(
      `/message-inform/${path}/:token/DUVIZE`,
      { websocket: true, preValidation: async (request) => void sessionOf(request) },
      (socket, request) => {
        const line = lineOver(socket, originOf(request));
        socket.on("close", sessionOf(request)[name].add(line));
        socket.on("message", (text) => {
          if (String(text) === "心跳") line.send({ isHeartbeat: true });
        });
      },
    );
  }

  server.get<{ Querystring: { clientId?: string } }>(
    "/stand-in/push",
    { websocket: true },
    (socket, request) => {
      const { clientId = "" } = request.query;
      socket.on("close", pushLinesTo(clientId).add(lineOver(socket, originOf(request))));
    },
  );
}
