import { shallowReactive, watch } from "vue";
import { answered, messageOf, type ApiResponse } from "@/api";
import { isSignedIn } from "@/settings/storage";
import { useUserStore } from "@/store";
import { loadAtShow } from "./loads";
import { onNewDay } from "./onNewDay";
import { showToast } from "./ults/toast";

/**
 * For what is asked for again and again: on a slow line, the calls that come while one run is under
 * way end in a single further one. Nobody waits for what a former user has asked.
 */
export function mergeRuns(run: () => Promise<unknown>) {
  const user = useUserStore();
  let current: { token: string; isOutdated: boolean } | undefined;

  return async () => {
    if (current?.token === user.token) {
      current.isOutdated = true;
      return;
    }
    const own = { token: user.token, isOutdated: true };
    current = own;
    while (own.isOutdated && own.token === user.token) {
      own.isOutdated = false;
      await run().catch(() => {});
    }
    if (current === own) current = undefined;
  };
}

interface Options {
  /** What the toast of a refusal says before the server's words; without it there is none. */
  refusal?: string;
  /** It is everybody's, and stays when somebody else signs in. */
  isCommon?: boolean;
  /** Once it is there, it isn't asked for again. */
  isLasting?: boolean;
  /** Visitors aren't asked to sign in for it. */
  isForMembers?: boolean;
}

/**
 * What the server answers a tab page at each show. Such a page outlives a sign-out: what belongs to
 * a user goes with him, and a reply that comes later is dropped.
 */
export function useTabRecord<Reply>(
  ask: () => Promise<ApiResponse<Reply>>,
  { refusal, isCommon = false, isLasting = false, isForMembers = false }: Options = {},
) {
  const user = useUserStore();
  const record = shallowReactive<{ data: Reply | undefined; hasFailed: boolean }>({
    data: undefined,
    hasFailed: false,
  });
  const load = mergeRuns(askOnce);
  // Some of it counts days.
  onNewDay(loadAtShow(load));

  if (!isCommon) {
    watch(
      () => user.token,
      () => Object.assign(record, { data: undefined, hasFailed: false }),
      { flush: "sync" },
    );
  }

  async function askOnce() {
    const { token } = user;
    if ((isLasting && record.data) || (isForMembers && !token)) return;
    const reply = await answered(ask());
    if (!isCommon && token !== user.token) return;
    record.hasFailed = reply.code !== 200;
    if (reply.code === 200) record.data = reply.data;
    else if (refusal && isSignedIn()) showToast(refusal + messageOf(reply.data));
  }

  /** `load` asks between two shows, too. */
  return Object.assign(record, { load });
}
