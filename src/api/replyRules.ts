import type { ApiResponse } from "./endpoint";

const UNREADABLE = "请求出错,稍后重试";

const isReply = (body: unknown): body is ApiResponse<unknown> =>
  typeof body === "object" && body !== null && "code" in body && typeof body.code === "number";

/** A failing server, or a hotspot that wants a sign-in, can answer with a page instead. */
export const readReply = (body: unknown): ApiResponse<unknown> =>
  isReply(body) ? body : { code: 500, data: UNREADABLE };

/** What a refusal says to the user. */
export const messageOf = (data: unknown): string =>
  typeof data === "string" && data ? data : UNREADABLE;

/** 514 is no failure to speak of: the sign-in goes on, and `data` can be a token. */
export const isFailure = ({ code }: ApiResponse<unknown>): boolean => code !== 200 && code !== 514;

export const endsSignIn = ({ code }: ApiResponse<unknown>): boolean => code === 401 || code === 999;

/** A server that can't be reached counts as a refusal, so that the user hears of it. */
export const answered = <Data>(request: Promise<ApiResponse<Data>>): Promise<ApiResponse<Data>> =>
  request.catch(() => ({ code: 500, data: undefined }));
