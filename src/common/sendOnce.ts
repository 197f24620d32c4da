import { isLost, quietly, serverTime, showRefusal, type ApiResponse } from "@/api";
import { endsSignIn } from "@/api/replyRules";
import { timeBetween } from "@/api/serverClock";
import { noteLateArrival, topPage, type OpenedPage } from "@/platform/pages";
import { mayHaveCost, unanswered, useUserStore } from "@/store";
import type { Sent, SentOnce } from "@/types/sentOnce";
import { showToast } from "./ults/toast";
import { inTime, wait } from "./wait";

/** So long, what is sent again counts as the same wish over midnight, too. */
const LATELY_MINUTES = 10;

interface Wish<Name extends keyof SentOnce> {
  key: string;
  form: SentOnce[Name];
  token: string;
  /** Where its answer is waited for. */
  page: OpenedPage | undefined;
}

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
  /** Says that it has arrived to whoever has left its page meanwhile, and would send it again. */
  tellLeaver?: string;
  /**
   * Whether it costs something as it arrives, such as beans. While it can't be looked at, the same
   * and all else that does so waits for a day. What costs nothing holds up the same alone, and only
   * for some minutes. Goes with `tell`.
   */
  isPaid?: (form: SentOnce[Name]) => boolean;
  /** What makes two forms one wish; without it, all that they say. */
  wishOf?: (form: SentOnce[Name]) => unknown;
  /** The newest one holds from then on, such as a weight: after another one, the same is meant anew. */
  replacesEarlier?: boolean;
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
  tellLeaver,
  isPaid = () => false,
  wishOf = (form) => form,
  replacesEarlier = false,
  suits = () => true,
}: Options<Name, Reply>) {
  const textOf = (form: SentOnce[Name]) => JSON.stringify(wishOf(form));
  const keyOf = (form: SentOnce[Name]) => useUserStore().token + textOf(form);
  let underWay: { wish: Wish<Name>; answer: Promise<ApiResponse<Reply>> } | undefined;
  /** What stands is dated before `since`, and what leaves from then on, by the phone's clock, isn't. */
  let next = { since: "", from: 0 };
  /** It stands, though its sender was told that it failed, and has sent something else since. */
  let arrived: { key: string; since: string; reply: { code: 200; data: Reply } } | undefined;

  const isSameWish = (earlier: Sent<Name>, form: SentOnce[Name]) =>
    isRecent(earlier.since) && textOf(earlier.form) === textOf(form);

  /** A slow answer sets `serverTime` back, and dates have whole seconds: both would mix up the two. */
  function settle() {
    next = { since: serverTime(1000), from: Date.now() + 1000 };
  }

  /** What may stand instead: the same wish, or what costs as this one does, without an answer yet. */
  const openBefore = (form: SentOnce[Name]) =>
    unanswered
      .read(name)
      .filter((earlier) => earlier.isPaid === isPaid(form) || isSameWish(earlier, form));

  function takeArrived(form: SentOnce[Name]): ApiResponse<Reply> | undefined {
    if (!arrived || arrived.key !== keyOf(form) || !isJustNow(arrived.since)) return undefined;
    const { reply } = arrived;
    arrived = undefined;
    return suits(reply.data, form) ? reply : undefined;
  }

  /** What an earlier try answers to this one. Undefined: the form can leave. */
  async function lookBack(
    earlier: Sent<Name>,
    form: SentOnce[Name],
    token: string,
  ): Promise<ApiResponse<Reply> | undefined> {
    if (!(isRecent(earlier.since) || tell)) return undefined;

    const isSame = isSameWish(earlier, form);
    const holdsUp = mayHaveCost(earlier) || (isSame && isJustNow(earlier.since));
    const look = quietly(() => find(earlier.form, earlier.since));
    const found = await (holdsUp ? look : inTime(look));
    if (useUserStore().token !== token) return somebodyElse;
    if (!found) return undefined;
    if (found.code !== 200) return holdsUp || endsSignIn(found) ? found : undefined;
    unanswered.forget(name, earlier);
    if (found.data === undefined) return undefined;

    settle();
    const reply = { ...found, data: found.data };
    if (isSame && suits(found.data, form)) return reply;
    if (tell) return { code: 501, data: tell(earlier.form) };
    if (!isSame && !replacesEarlier)
      arrived = { key: keyOf(earlier.form), since: earlier.since, reply };
    return undefined;
  }

  /** An answered reply is the truth; a lost one gets a look at once, if the line allows. */
  async function attempt(form: SentOnce[Name], token: string): Promise<ApiResponse<Reply>> {
    const user = useUserStore();
    if (user.token !== token) return somebodyElse;
    if (token && (isPaid(form) || unanswered.isThereAny(name))) {
      const sender = (await inTime(user.identified())) ?? { code: 500, data: undefined };
      if (user.token !== token) return somebodyElse;
      if (sender.code !== 200 && (isPaid(form) || endsSignIn(sender))) return sender;
    }
    let answer = takeArrived(form);
    for (const earlier of openBefore(form)) answer ??= await lookBack(earlier, form, token);
    if (answer) return answer;

    const pause = next.from - Date.now();
    if (pause > 0 && pause <= 1000) await wait(pause);
    if (user.token !== token) return somebodyElse;
    const now = serverTime();
    const unseen = openBefore(form).find((earlier) => isSameWish(earlier, form));
    const since = unseen?.since ?? (now > next.since ? now : next.since);
    const sent = { form, since, isPaid: isPaid(form) };
    unanswered.remember(name, sent);
    const reply = await quietly(() => send(form));
    if (user.token !== token) return reply;
    if (!isLost(reply)) {
      unanswered.forget(name, sent);
      if (reply.code === 200) settle();
      return reply;
    }
    const found = await inTime(quietly(() => find(form, since)));
    if (found?.code !== 200 || found.data === undefined || user.token !== token) return reply;
    if (!suits(found.data, form)) return reply;
    unanswered.forget(name, sent);
    settle();
    return { ...found, data: found.data };
  }

  const hasLeft = ({ page, token }: Wish<Name>) => page?.isClosed && useUserStore().token === token;

  /**
   * Whoever left the former one before its answer hears that it stands before this one leaves, which
   * may be the same put right. Who has left this one as well can't tap again.
   */
  async function attemptAfter(former: typeof underWay, wish: Wish<Name>) {
    const earlier = await former?.answer;
    const isNews = former && earlier?.code === 200 && hasLeft(former.wish) && !hasLeft(wish);
    return tell && isNews && isPaid(former.wish.form) === isPaid(wish.form)
      ? ({ code: 501, data: tell(former.wish.form) } as const)
      : attempt(wish.form, wish.token);
  }

  return async function submit(form: SentOnce[Name]): Promise<ApiResponse<Reply>> {
    const { token } = useUserStore();
    const key = keyOf(form);
    const former = underWay;
    if (former?.wish.key === key) {
      former.wish.page = topPage();
      const shared = await former.answer;
      return shared.code !== 200 || suits(shared.data, form) ? shared : submit(form);
    }
    const wish = { key, form, token, page: topPage() };
    const current = { wish, answer: attemptAfter(former, wish) };
    underWay = current;
    try {
      const reply = await current.answer;
      showRefusal(reply);
      if (tellLeaver && reply.code === 200 && hasLeft(wish)) {
        showToast(tellLeaver);
        noteLateArrival();
      }
      return reply;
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
  return isSameDay || isJustNow(since);
}

const isJustNow = (since: string) => timeBetween(since, serverTime(), "minute") < LATELY_MINUTES;

/** Who asked has left, and somebody else holds the phone. */
const somebodyElse = { code: 401, data: undefined } as const;
