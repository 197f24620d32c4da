import { isLost, quietly, serverTime, showRefusal, type ApiResponse } from "@/api";
import { isCutOff } from "@/api/replyRules";
import { timeBetween } from "@/api/serverClock";
import { storage } from "@/settings/storage";
import { ownStorage, useUserStore } from "@/store";
import type { Sent, SentOnce } from "@/types/sentOnce";
import { wait } from "./wait";

/** What is sent again at midnight is still the same wish. */
const SAME_WISH_MINUTES = 10;
/** How long a lost answer may keep the user waiting for a look. */
const PATIENCE_MS = 8000;

interface Options<Name extends keyof SentOnce, Reply> {
  name: Name;
  send: (form: SentOnce[Name]) => Promise<ApiResponse<Reply>>;
  /**
   * Looks for what was sent at `since` or later, and gives what its answer would have given.
   * Undefined: it didn't arrive. See `foundIn`.
   */
  find: (form: SentOnce[Name], since: string) => Promise<ApiResponse<Reply | undefined>>;
  /**
   * Says that an earlier form has arrived to whoever is about to send another one, and keeps that
   * from leaving. Without it, the other one just goes.
   */
  tell?: (earlier: SentOnce[Name]) => string;
  /** What makes two forms one wish; without it, all that they say. */
  wishOf?: (form: SentOnce[Name]) => unknown;
  /** Whether what stands also suits whoever asks for the same again, such as by its price. */
  suits?: (found: Reply, form: SentOnce[Name]) => boolean;
}

/**
 * For what counts, and must not count twice: orders, money, records. An answer that was lost is no
 * refusal: the next try first looks whether the thing itself stands, and if so, succeeds without
 * sending it again. Made once, outside of any page, so that it outlives the page.
 */
export function sendOnce<Name extends keyof SentOnce, Reply>({
  name,
  send,
  find,
  tell,
  wishOf = (form) => form,
  suits = () => true,
}: Options<Name, Reply>) {
  const textOf = (form: SentOnce[Name]) => JSON.stringify(wishOf(form));
  let underWay: { key: string; reply: Promise<ApiResponse<Reply>> } | undefined;
  /** What stands is dated before `since`, and what leaves from then on, by the phone's clock, isn't. */
  let next = { since: "", from: 0 };

  /** A slow answer sets `serverTime` back, and dates have whole seconds: both would mix up the two. */
  function settle() {
    forget(name);
    next = { since: serverTime(1000), from: Date.now() + 1000 };
  }

  /** An answered reply is the truth; a lost one gets a look at once, if the line allows. */
  async function attempt(form: SentOnce[Name], token: string): Promise<ApiResponse<Reply>> {
    const user = useUserStore();
    if (user.token !== token) return somebodyElse;
    if (isAnythingLeft()) {
      const sender = await user.identified();
      if (user.token !== token) return somebodyElse;
      if (sender.code !== 200) return sender;
    }
    const earlier = recall(name);
    const isFresh = earlier !== undefined && isRecent(earlier.since);
    const isSameWish = isFresh && textOf(earlier.form) === textOf(form);
    if (earlier && (isFresh || tell)) {
      const found = await quietly(() => find(earlier.form, earlier.since));
      if (user.token !== token) return somebodyElse;
      // What the server doesn't show, such as a comment whose post is gone, holds up itself alone.
      if (found.code !== 200 && (isSameWish || (isFresh && isCutOff(found)))) return found;
      if (found.code === 200 && found.data !== undefined) {
        settle();
        if (isSameWish && suits(found.data, form)) return { ...found, data: found.data };
        if (tell) return { code: 501, data: tell(earlier.form) };
      }
    }

    const pause = next.from - Date.now();
    if (pause > 0 && pause <= 1000) await wait(pause);
    if (user.token !== token) return somebodyElse;
    const now = serverTime();
    const since = isSameWish ? earlier.since : now > next.since ? now : next.since;
    remember(name, { form, since });
    const reply = await quietly(() => send(form));
    if (user.token !== token) return reply;
    if (!isLost(reply)) {
      if (reply.code === 200) settle();
      else forget(name);
      return reply;
    }
    const look = quietly(() => find(form, since));
    const found = await Promise.race([look, wait(PATIENCE_MS)]);
    if (found?.code !== 200 || found.data === undefined || user.token !== token) return reply;
    if (!suits(found.data, form)) return reply;
    settle();
    return { ...found, data: found.data };
  }

  async function tellRefusal(reply: Promise<ApiResponse<Reply>>) {
    showRefusal(await reply);
    return reply;
  }

  return async function submit(form: SentOnce[Name]): Promise<ApiResponse<Reply>> {
    const { token } = useUserStore();
    const key = token + textOf(form);
    const former = underWay;
    if (former?.key === key) {
      const shared = await former.reply;
      return shared.code !== 200 || suits(shared.data, form) ? shared : submit(form);
    }
    const current = {
      key,
      reply: tellRefusal(Promise.resolve(former?.reply).then(() => attempt(form, token))),
    };
    underWay = current;
    try {
      return await current.reply;
    } finally {
      if (underWay === current) underWay = undefined;
    }
  };
}

/**
 * For `find`: whether what the server lists holds the thing, where its answer says no more. A server
 * without entries may give null.
 */
export async function foundIn<List>(
  request: Promise<ApiResponse<List>>,
  holds: (list: List | null) => boolean | undefined,
): Promise<ApiResponse<null | undefined>> {
  const reply = await request;
  return reply.code === 200 ? { ...reply, data: holds(reply.data) ? null : undefined } : reply;
}

/** Who was told that it failed tries again that day; the same on another day is meant anew. */
function isRecent(since: string) {
  const now = serverTime();
  const isSameDay = now.slice(0, 10) === since.slice(0, 10);
  return isSameDay || timeBetween(since, now, "minute") < SAME_WISH_MINUTES;
}

/** Who asked has left, and somebody else holds the phone. */
const somebodyElse = { code: 401, data: undefined } as const;

/** By whom, only the user's record tells. */
const isAnythingLeft = () => Object.keys(storage.read("own")?.unanswered?.value ?? {}).length > 0;

const recall = <Name extends keyof SentOnce>(name: Name): Sent<Name> | undefined =>
  ownStorage.read("unanswered")?.[name];

function remember<Name extends keyof SentOnce>(name: Name, sent?: Sent<Name>) {
  ownStorage.write("unanswered", { ...ownStorage.read("unanswered"), [name]: sent });
}

const forget = (name: keyof SentOnce) => remember(name);
