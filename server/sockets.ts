/*
 * Connects web sockets to the lines over which sessions and the push service send. A socket is
 * wrapped as a line, added on opening and taken out on closing, so senders needn't know about
 * sockets.
 */
import type { FastifyInstance } from "fastify";
import type { WebSocket } from "ws";
import { originOf, toJson } from "./addresses";
import type { Line } from "./lines";
import { pushLinesTo, requireSession } from "./sessions";

const lineOver = (socket: WebSocket, origin: string): Line<object> => ({
  // The origin is that of the request which opened the socket, and holds for all its messages.
  send: (message) => socket.send(toJson(message, origin)),
  close: () => socket.close(),
});

/** The sockets of the app, and the push service's line to the stand-in phone. */
export function openSockets(server: FastifyInstance) {
  // Maps a part of the path to the session's field of lines.
  const lines = { linkChatWebSocket: "chat", linkInformWebSocket: "notice" } as const;
  for (const [path, name] of Object.entries(lines)) {
    server.get<{ Params: { token: string } }>(
      `/message-inform/${path}/:token/DUVIZE`,
      {
        websocket: true,
        // Throws before the upgrade, so an unknown token gets an ordinary 401 and no socket.
        preValidation: async (request) => void requireSession(request.params.token),
      },
      (socket, request) => {
        const line = lineOver(socket, originOf(request));
        socket.on("close", requireSession(request.params.token)[name].add(line));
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
