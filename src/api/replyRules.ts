import type { ApiResponse } from "./endpoint";
import { RequestFailure } from "./request";
import { withoutZone } from "./serverClock";

export const UNREADABLE = "请求出错,稍后重试";
const NEVER_SENT = "暂未登录,已阻止此次API请求~";

export const isReply = (body: unknown): body is ApiResponse<unknown> =>
  typeof body === "object" && body !== null && "code" in body && typeof body.code === "number";

/** A failing server, or a hotspot that wants a sign-in, can answer with a page instead. */
export function readReply(body: unknown): ApiResponse<unknown> {
  if (!isReply(body)) return { code: 500, data: UNREADABLE };
  const reply = inOurForm(body);
  // Some refusals carry their text beside `data`.
  const isWordless = isFailure(reply) && !reply.data;
  return isWordless && "message" in reply && reply.message
    ? { ...reply, data: reply.message }
    : reply;
}

const isIdName = (name: string) => /^id$|Id(s|List|One|Two|Three)?$/.test(name);

/**
 * Ids are texts in the app, also where a server sends numbers; a 0 stands for none, and stays. Times
 * have no zone.
 */
export function inOurForm<Value>(value: Value, name?: string): Value;
export function inOurForm(value: unknown, name = ""): unknown {
  if (typeof value === "string") return withoutZone(value);
  if (Array.isArray(value)) return value.map((entry) => inOurForm(entry, name));
  if (typeof value === "object" && value) {
    const fields = Object.entries(value);
    return Object.fromEntries(fields.map(([name, field]) => [name, inOurForm(field, name)]));
  }
  return typeof value === "number" && value && isIdName(name) ? String(value) : value;
}

/**
 * No answer came that can be read: what was sent may have arrived all the same. See `sendOnce`.
 * @param reply one that has passed `answered`
 */
export const isLost = ({ code, data }: ApiResponse<unknown>): boolean =>
  code === 500 && (data === undefined || data === UNREADABLE);

/** For a record, which is never empty as a list can be: one that is null tells nothing. */
export async function recordOf<Data>(
  request: Promise<ApiResponse<Data>>,
): Promise<ApiResponse<NonNullable<Data>>> {
  const reply = await request;
  if (reply.code !== 200) return reply;
  return reply.data ? { ...reply, data: reply.data } : { code: 500, data: UNREADABLE };
}

/** What a refusal says to the user: a text, or a record with one. */
export function messageOf(data: unknown): string {
  const text = typeof data === "object" && data && "message" in data ? data.message : data;
  return typeof text === "string" && text ? text : UNREADABLE;
}

/** 514 is no failure to speak of: the sign-in goes on, and `data` can be a token. */
export const isFailure = ({ code }: ApiResponse<unknown>): boolean => code !== 200 && code !== 514;

export const endsSignIn = ({ code }: ApiResponse<unknown>): boolean => code === 401 || code === 999;

/** For want of a sign-in. The sign-in prompt says so, and no other text. */
export const neverSent = () => new RequestFailure(NEVER_SENT);
export const isNeverSent = (text: string): boolean => text.includes(NEVER_SENT);

/** A server that can't be reached counts as a refusal, so that the user hears of it. */
export const answered = <Data>(request: Promise<ApiResponse<Data>>): Promise<ApiResponse<Data>> =>
  request.catch((failure) =>
    isNeverSent(String(failure)) ? { code: 401, data: NEVER_SENT } : { code: 500, data: undefined },
  );
