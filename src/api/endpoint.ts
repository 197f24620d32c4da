export type Method = "GET" | "POST";

declare const wire: unique symbol;

/** One operation of the REST API, with the types of what it takes and what it answers. */
export interface ApiEndpoint<
  Request extends object = object,
  Reply = unknown,
  M extends Method = Method,
> {
  /** Path under the API base; begins with "/". */
  readonly url: string;
  readonly method: M;
  /** True when the operation needs a stored sign-in token. */
  readonly auth: boolean;
  /** See `unprompted`. */
  readonly isUnprompted?: boolean;
  /** See `silent`. */
  readonly isSilent?: boolean;
  /** Exists for the compiler only. */
  readonly [wire]?: { request: Request; reply: Reply };
}

export type RequestOf<Endpoint> = Endpoint extends ApiEndpoint<infer Request> ? Request : never;
export type ReplyOf<Endpoint> = Endpoint extends ApiEndpoint<object, infer Reply> ? Reply : never;

/**
 * What a failed call answers with. 401 and 999 end the sign-in, 514 asks for an account binding
 * after a sign-in, 501 is a refusal with a text for the user, 500 a failure of the server. Any
 * other number counts as a failure too.
 */
export type FailureCode = 400 | 401 | 403 | 404 | 429 | 500 | 501 | 514 | 999;

/** The envelope of every reply. A failure carries its message text in `data`, as a rule. */
export type ApiResponse<Data> = (
  { code: 200; data: Data } | { code: FailureCode; data: unknown }
) & {
  /** The server's clock, "YYYY-MM-DD HH:mm:ss". */
  returnTime?: string;
};

/** The request of an operation that takes no fields. */
export type NoFields = Record<string, never>;

const describe =
  <M extends Method>(method: M, auth: boolean) =>
  <Request extends object = object, Reply = unknown>(
    url: string,
  ): ApiEndpoint<Request, Reply, M> => ({ url, method, auth });

/** Operations that anyone may call. */
export const open = { get: describe("GET", false), post: describe("POST", false) };

/** Operations that are sent only while a sign-in token is stored. */
export const signedIn = { get: describe("GET", true), post: describe("POST", true) };

/**
 * For what no tap has asked for: what the app asks by itself, and what a page loads that is open to
 * visitors. Without a sign-in, only tab pages then ask for one.
 */
export const unprompted = <Endpoint extends ApiEndpoint>(endpoint: Endpoint): Endpoint => ({
  ...endpoint,
  isUnprompted: true,
});

/** For reports that nobody waits for, such as a log entry: the user doesn't hear of a refusal. */
export const silent = <Endpoint extends ApiEndpoint>(endpoint: Endpoint): Endpoint => ({
  ...unprompted(endpoint),
  isSilent: true,
});
