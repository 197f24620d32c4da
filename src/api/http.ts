import { noteArrival } from "@/platform/line";
import { maskPage, showToast } from "@/platform/overlays";
import { storage } from "@/settings/storage";
import type { ApiEndpoint, ApiResponse, ReplyOf, RequestOf } from "./endpoint";
import { lackReport } from "./lacks";
import {
  answered,
  endsSignIn,
  isFailure,
  isLost,
  isNeverSent,
  isReply,
  messageOf,
  neverSent,
  readReply,
} from "./replyRules";
import { RequestClient, type Header } from "./request";
import { followServerClock } from "./serverClock";
import { expectNews, tellOnce } from "./toldLosses";

/** The record may be left out where the operation needs no field. */
type Given<Request> =
  Record<never, never> extends Request
    ? [data?: Request, isLoading?: boolean, header?: Header]
    : [data: Request, isLoading?: boolean, header?: Header];

/** What the request road asks of those who keep the sign-in. */
export interface SignInKeeper {
  askForSignIn(isUnprompted?: boolean): void;
  signOut(): void;
}

let keeper: SignInKeeper;

export function useSignInKeeper(signInKeeper: SignInKeeper) {
  keeper = signInKeeper;
}

let isQuiet = false;

/**
 * For a refusal that may turn out to be none: what `ask` sends before its first `await` shows no
 * text. `showRefusal` does so once it holds.
 */
export function quietly<Data>(ask: () => Promise<ApiResponse<Data>>): Promise<ApiResponse<Data>> {
  const outer = isQuiet;
  isQuiet = true;
  try {
    return answered(ask());
  } finally {
    isQuiet = outer;
  }
}

/**
 * Calls an operation of the API; `isLoading` keeps touches from the page until it has ended.
 * A refusal of the server is a reply too, whose `code` isn't 200. Rejects when no reply came.
 */
export async function $http<Endpoint extends ApiEndpoint>(
  { url, method, auth, isUnprompted, isSilent }: Endpoint,
  ...[data, isLoading = false, header]: Given<RequestOf<Endpoint>>
): Promise<ApiResponse<ReplyOf<Endpoint>>> {
  const lacks = lackReport(url);
  const showsRefusal = !isSilent && !isQuiet;
  const token = storage.read("token") ?? "";
  if (!token) lacks("signIn");
  if (auth && !token) {
    keeper.askForSignIn(isUnprompted);
    keeper.signOut();
    throw neverSent();
  }

  const client = new RequestClient();
  let reply: ApiResponse<unknown> | undefined;
  client.interceptor.response(
    (response) => {
      reply = readReply(response.data);
      followServerClock(reply.returnTime);
      if (isReply(response.data)) noteArrival(url);
      else lacks("answer");
      if (endsSignIn(reply)) lacks("signIn");
      if (showsRefusal) tell(reply, isUnprompted);
      checkSignIn(reply, token, isUnprompted);
    },
    () => lacks("answer"),
  );
  const unmask = isLoading ? maskPage() : undefined;
  try {
    const body = await client.request({
      url,
      method,
      data,
      header: header && { ...header, token },
    });
    // The reply to an HTTP 500 hasn't passed the hook.
    return (reply ?? readReply(body)) as ApiResponse<ReplyOf<Endpoint>>;
  } finally {
    unmask?.();
  }
}

/** Ends what was asked `quietly`. Somebody waits for it: its loss is news, whatever else was lost. */
export function showRefusal(reply: ApiResponse<unknown>) {
  if (isLost(reply)) expectNews();
  tell(reply);
}

/** What was never sent, and a line that was lost, have no text here. */
function tell(reply: ApiResponse<unknown>, isUnprompted?: boolean) {
  if (reply.data === undefined || isNeverSent(String(reply.data))) return;
  if (!isFailure(reply) || (isUnprompted && endsSignIn(reply))) return;
  const title = messageOf(reply.data);
  tellOnce(title, () => void showToast({ title, duration: 1000, mask: true }));
}

/** Asks for a new sign-in where the server has ended the one that was sent. */
export function checkSignIn(
  reply: ApiResponse<unknown>,
  sentToken: string,
  isUnprompted?: boolean,
) {
  if (!endsSignIn(reply)) return;
  const stored = storage.read("token");
  const hasSignedInSince = stored && stored !== sentToken;
  if (hasSignedInSince) return;
  storage.remove("token");
  keeper.askForSignIn(isUnprompted);
}
