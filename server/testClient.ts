import type { InjectOptions } from "fastify";
import { $baseUrl } from "@/api/baseUrl";
import type { ApiEndpoint, ApiResponse } from "@/api/endpoint";
import { journal } from "./journal";
import { buildServer } from "./server";

export const server = await buildServer();

/** Asks as the app does. */
export async function ask<Request extends object, Reply>(
  endpoint: ApiEndpoint<Request, Reply>,
  data: Request | Record<string, never> = {},
  token = "",
): Promise<ApiResponse<Reply>> {
  const { method, url } = endpoint;
  const options: InjectOptions = { method, url, headers: { token } };
  const fields = Object.entries(data).map(([name, value]) => [name, String(value)]);
  const reply = await server.inject(
    method === "GET"
      ? { ...options, query: Object.fromEntries(fields) }
      : { ...options, payload: data },
  );
  return reply.json();
}

export const standIn = async (line: string, payload: object) =>
  (await server.inject({ method: "POST", url: `/stand-in/${line}`, payload })).json();

/** Signs in a sample account by the end of its number. */
export const tokenOf = async (account: number): Promise<string> =>
  (await standIn("sign-in", { phone: `138${String(account).padStart(8, "0")}` })).token;

/** The code in the last SMS. */
export const lastCode = () => String(journal().findLast(({ kind }) => kind === "sms")?.digits);

/** Has the provider report what became of a payment. */
export async function pay(token: string, orderId: string, result: "paid" | "failed" = "paid") {
  const payment = await ask($baseUrl.wxPay, { orderId, payMode: "WX_APP", stages: null }, token);
  return standIn("payment", { ...Object(payment.data), result });
}

/** Opens an account with a new number, and gives its sign-in. */
export async function signUp(mobile: string): Promise<string> {
  const number = { mobile, countryCode: "86" };
  await ask($baseUrl.sendLoginPhoneCode, number);
  const phone = { pushId: `phone-${mobile}`, pushIdSystemType: 1, source: 1 } as const;
  return String(
    (await ask($baseUrl.codeLogin, { ...number, ...phone, phoneCode: lastCode() })).data,
  );
}
