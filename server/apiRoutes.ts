import dayjs from "dayjs";
import type { FastifyInstance } from "fastify";
import { $baseUrl } from "@/api/baseUrl";
import type { ApiEndpoint, ApiResponse } from "@/api/endpoint";
import { timeText } from "./history";
import { originOf, toJson } from "./addresses";
import type { Handler } from "./api";
import { Refusal } from "./refusal";

const routeOf = ({ method, url }: ApiEndpoint) => `${method} ${url}`;

/** The keys of every operation that no handler answers yet, by their route. */
function missing(handlers: Handler[]): Map<string, { endpoint: ApiEndpoint; keys: string[] }> {
  const answered = new Set(handlers.map(({ endpoint }) => routeOf(endpoint)));
  const gaps = new Map<string, { endpoint: ApiEndpoint; keys: string[] }>();
  for (const [key, endpoint] of Object.entries<ApiEndpoint>($baseUrl)) {
    const route = routeOf(endpoint);
    if (answered.has(route)) continue;
    gaps.set(route, { endpoint, keys: [...(gaps.get(route)?.keys ?? []), key] });
  }
  return gaps;
}

async function responseOf(answer: () => unknown): Promise<ApiResponse<unknown>> {
  try {
    return { code: 200, data: (await answer()) ?? null };
  } catch (failure) {
    if (failure instanceof Refusal) return { code: failure.code, data: failure.data };
    throw failure;
  }
}

export function serveApi(server: FastifyInstance, handlers: Handler[]) {
  for (const { endpoint, answer } of handlers) {
    const { method, url } = endpoint;
    server.route({
      method,
      url,
      async handler(request, reply) {
        const response = await responseOf(() => answer(request));
        response.returnTime = timeText(dayjs());
        reply.code(response.code === 401 ? 401 : 200).type("application/json");
        return toJson(response, originOf(request));
      },
    });
  }

  for (const { endpoint, keys } of missing(handlers).values()) {
    const { method, url } = endpoint;
    const response: ApiResponse<never> = {
      code: 500,
      data: `接口尚未实现：${keys.join("、")}`,
    };
    server.route({ method, url, handler: async () => response });
  }
}
