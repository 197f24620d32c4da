import { expect, test, vi } from "vitest";
import type { ApiResponse } from "@/api";
import type { LikeReply } from "@/types/like";
import { createLikes } from "./likes";
import { wait } from "./wait";

type Answer = ApiResponse<Partial<LikeReply> | null>;
const says = (likeStatus: 0 | 1): Answer => ({ code: 200, data: { likeStatus } });
const refused: Answer = { code: 501, data: "太快了" };

/** A post with 5 likes, on two pages; `shown` is its flag and its count. */
function setUp({ isFavour = false } = {}) {
  const post = { id: "1", isFavour, likeCount: 5 };
  const elsewhere = { ...post };
  const waiting: ((answer: Answer) => void)[] = [];
  const done = vi.fn();
  const tap = createLikes({
    flag: "isFavour",
    counts: ["likeCount"],
    send: () => new Promise<Answer>((resolve) => waiting.push(resolve)),
    refusal: "点赞发生错误:",
    tell: (one) => [post, elsewhere].forEach((other) => Object.assign(other, one)),
    done: (_, isLiked) => done(isLiked),
  });
  return {
    tap: () => void tap(post),
    tapElsewhere: () => void tap(elsewhere),
    async answer(reply: Answer) {
      waiting.shift()?.(reply);
      await wait(0);
    },
    shown() {
      expect(elsewhere).toEqual(post);
      return [post.isFavour, post.likeCount];
    },
    isAsking: () => waiting.length > 0,
    done,
  };
}

test("a like shows at the tap, and goes with a refusal", async () => {
  const { tap, answer, shown, done } = setUp();
  tap();
  expect(shown()).toEqual([true, 6]);
  await answer(refused);
  expect(shown()).toEqual([false, 5]);
  tap();
  expect(done).not.toHaveBeenCalled();
  await answer(says(1));
  expect(shown()).toEqual([true, 6]);
  expect(done).toHaveBeenCalledExactlyOnceWith(true);
});

test("the answer decides, reckoned from the state before the tap", async () => {
  const outdated = setUp({ isFavour: true });
  outdated.tap();
  await outdated.answer(says(1));
  expect(outdated.shown()).toEqual([true, 6]);

  for (const data of [null, {}]) {
    const empty = setUp();
    empty.tap();
    await empty.answer({ code: 200, data });
    expect(empty.shown()).toEqual([true, 6]);
  }
});

test("a like whose answer was lost isn't taken back by the next tap, on whatever page", async () => {
  for (const next of ["tap", "tapElsewhere"] as const) {
    const { answer, shown, ...taps } = setUp();
    taps.tap();
    await answer({ code: 500, data: undefined });
    expect(shown()).toEqual([false, 5]);
    taps[next]();
    await answer(says(0));
    await answer(says(1));
    expect(shown()).toEqual([true, 6]);
  }
});

test("taps on the way send one more request at most, and only for another wish", async () => {
  const { tap, answer, shown, isAsking } = setUp();
  for (let taps = 0; taps < 10; taps++) tap();
  expect(shown()).toEqual([false, 5]);
  await answer(says(1));
  expect(shown()).toEqual([false, 5]);
  await answer(says(0));
  expect([shown(), isAsking()]).toEqual([[false, 5], false]);

  for (let taps = 0; taps < 3; taps++) tap();
  await answer(says(1));
  expect([shown(), isAsking()]).toEqual([[true, 6], false]);
});
