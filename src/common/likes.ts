import { toRaw } from "vue";
import { answered, isLost, messageOf, type ApiResponse } from "@/api";
import type { LikeReply } from "@/types/like";
import { showToast } from "./ults/toast";

interface Options<Flag, Count, Thing, Details extends unknown[]> {
  /** The field that tells whether the user likes it, and those that count along. */
  flag: Flag;
  counts: Count[];
  /**
   * Turns the like around on the server. An answer without a state has turned the flag.
   * `isUnsure`: the last answer was lost. What the tap says besides the thing comes after it.
   */
  send: (
    thing: Thing,
    isUnsure: boolean,
    ...details: Details
  ) => Promise<ApiResponse<Partial<LikeReply> | null>>;
  /** What the toast of a failure says before the server's words. */
  refusal: string;
  /** The same where no answer came, if that is told apart. */
  loss?: string;
  /** At each turn, before the answer has come: for other pages that show the thing. */
  tell?: (thing: Thing, isLiked: boolean) => void;
  /** Once the server has answered: for a toast, a notice. */
  done?: (thing: Thing, isLiked: boolean) => void;
}

/**
 * Likes that show at the tap and are settled by the answer; a failure brings back what was there.
 * Taps on the way only change what is shown. If the last of them wants something else than the
 * answer says, one more request follows.
 *
 *     const like = createLikes({
 *       flag: "isFavour",
 *       counts: ["likeCount", "favour"],
 *       send: (post: Dynamic) => $http($baseUrl.thumbUp, likeOf(post)),
 *       refusal: "点赞发生错误:",
 *     });
 *
 *     <LikeButton :is-on="post.isFavour" :count="post.likeCount" @like="like(post)" />
 */
export function createLikes<
  Flag extends string,
  Count extends string,
  Thing extends { id: string } & Record<Flag, boolean | null> & Record<Count, number | null>,
  Details extends unknown[] = [],
>({
  flag,
  counts,
  send,
  refusal,
  loss = refusal,
  tell,
  done,
}: Options<Flag, Count, Thing, Details>) {
  interface State {
    isOn: boolean;
    counts: number[];
  }
  const underWay = new WeakMap<object, { before: State; hasTurned: boolean }>();
  /** Ids of what may have turned on the server, since the answer was lost. */
  const unsure = new Set<string>();

  function read(thing: Thing): State {
    const flags: Record<Flag, boolean | null> = thing;
    const numbers: Record<Count, number | null> = thing;
    return { isOn: flags[flag] === true, counts: counts.map((count) => numbers[count] ?? 0) };
  }

  function show(
    thing: Thing,
    before: State,
    isOn: boolean,
    step = Number(isOn) - Number(before.isOn),
  ) {
    const flags: Record<Flag, boolean | null> = thing;
    const numbers: Record<Count, number | null> = thing;
    flags[flag] = isOn;
    counts.forEach((count, place) => {
      numbers[count] = Math.max(0, (before.counts[place] ?? 0) + step);
    });
    tell?.(thing, isOn);
  }

  /** Gives false when there is nothing more to ask. */
  async function ask(
    thing: Thing,
    request: { before: State; hasTurned: boolean },
    details: Details,
  ) {
    request.hasTurned = false;
    const { before } = request;
    const answer = await answered(send(thing, unsure.has(thing.id), ...details));
    if (answer.code !== 200) {
      if (isLost(answer)) unsure.add(thing.id);
      show(thing, before, before.isOn);
      showToast((isLost(answer) ? loss : refusal) + messageOf(answer.data));
      return false;
    }
    const wanted = read(thing).isOn;
    const { likeStatus } = answer.data ?? {};
    const isOn = likeStatus === undefined ? !before.isOn : likeStatus === 1;
    // The turn whose answer was lost has changed the count, too.
    const wasUnsure = unsure.delete(thing.id);
    show(thing, before, isOn, wasUnsure ? undefined : isOn ? 1 : -1);
    done?.(thing, isOn);
    request.before = read(thing);
    if ((!request.hasTurned && !wasUnsure) || wanted === isOn) return false;
    show(thing, request.before, wanted);
    return true;
  }

  return async function toggle(thing: Thing, ...details: Details): Promise<void> {
    const key = toRaw(thing);
    const running = underWay.get(key);
    const isOn = !read(thing).isOn;
    if (running) {
      running.hasTurned = true;
      show(thing, running.before, isOn);
      return;
    }
    const request = { before: read(thing), hasTurned: false };
    underWay.set(key, request);
    show(thing, request.before, isOn);
    try {
      while (await ask(thing, request, details));
    } finally {
      underWay.delete(key);
    }
  };
}
