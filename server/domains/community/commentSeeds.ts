/*
 * Makes up the comments that an object starts with. Dietitians and products get theirs from
 * modules of their own; for the other known types fixed sentences are spread evenly from the
 * object's beginning until now. Author, text and likes follow from `seedOf` and the position
 * instead of chance. The thread is built oldest first, since a reply needs the comment it answers
 * to exist, and is turned round at the end.
 */
import dayjs from "dayjs";
import { emojiWriter } from "@/common/emojiTable";
import { seedOf } from "../../pictures/shapes";
import type { Comment } from "./comments";
import { writers } from "./people";
import { publishedAt } from "./postSeeds";
import { seedRatings } from "./ratingSeeds";
import { seedReviews } from "./reviewSeeds";

const toHtml = emojiWriter("/pc/img/wx/");

/** What is said about things of each kind. */
const said: Record<string, string[]> = {
  Dynamic: [
    "太棒了，一起加油！[加油]",
    "看完我也想去走一圈",
    "我也卡在平台期，你这么一说安心多了",
    "请问早餐的燕麦是提前泡的吗？",
    "[强][强]",
    "坚持记录的人运气都不会差",
    "教练也是这么跟我说的：先睡好，再说别的",
  ],
  Case: ["看着就很有动力！", "请问一共花了多久呀？", "换了一个人[鼓掌]", "我也要成为下一个"],
  MenuExample: ["今天照着做了，真的很饱", "主食可以换成红薯吗？", "收藏了，明天中午就吃它[愉快]"],
  Media: [
    "讲得很清楚，谢谢教练[抱拳]",
    "原来我一直做错了[捂脸]",
    "跟着做了三遍，出汗了",
    "下一期讲讲外卖怎么点吧",
    "膝盖不好的人可以做吗？",
  ],
};

const answers = [
  "可以的，少量多次就行",
  "谢谢你！",
  "我试过，真的有用[愉快]",
  "一起坚持呀",
  "具体怎么做可以看我的主页",
  "原来如此，学到了",
];

/**
 * Wraps round past the end, so place 9 of 7 items gives item 2. The list must not be empty: the
 * cast would hide an undefined result.
 */
const at = <Item>(items: Item[], place: number) => items[place % items.length] as Item;

/** How many replies each comment of a thing has. */
function talkOf(objectType: string, objectId: string): number[] {
  if (objectType !== "Dynamic") return [6, 0, 1, 0, 2, 0, 0, 1, 0, 0, 0, 0];
  if (objectId === "post-0") return [2, 30, 0, 1, 0, 0, 0, 3, 0, 0, 0, 0, 1];
  // The length is the number of comments, oldest first, and each number that comment's replies. A
  // remainder of 3 gives [2, 0, 0], three comments with two replies to the oldest; 0 gives no
  // comments at all.
  return [[], [0, 1], [], [2, 0, 0], [0], [1, 0, 5, 0, 0, 0, 0]][seedOf(objectId) % 6] ?? [];
}

/** The thread that a thing has from the start, the newest first. */
export function seedComments(objectType: string, objectId: string): Comment[] {
  if (objectType === "Dietitian") return seedReviews(objectId);
  if (objectType === "Service" || objectType === "Goods") return seedRatings(objectType, objectId);
  const texts = said[objectType];
  const place = /^post-(\d+)$/.exec(objectId)?.[1];
  // A `Dynamic` whose id isn't "post-" and a number has no publishing time to count from, so it
  // starts without comments, as do types without sentences.
  if (!texts || (objectType === "Dynamic" && place === undefined)) return [];

  const seed = seedOf(objectId);
  const begin = objectType === "Dynamic" ? publishedAt(Number(place)) : dayjs().subtract(9, "day");
  const talk = talkOf(objectType, objectId);
  // The extra 1 keeps the last comment one step before now: 3 comments on an 8-day-old post fall
  // on days 2, 4 and 6.
  const step = dayjs().diff(begin) / (talk.length + 1);
  const thread: Comment[] = [];

  talk.forEach((replyCount, number) => {
    const time = begin.add(step * (number + 1));
    const comment: Comment = {
      id: `${objectType}-${objectId}-${number}`,
      objectType,
      objectId,
      authorId: at(writers, seed + number),
      content: toHtml(at(texts, seed + number)),
      at: time,
      likes: (seed + number * 3) % 14,
    };
    thread.push(comment);
    let last = comment;
    for (let reply = 0; reply < replyCount; reply++) {
      // `last` on the right is still the previous reply, so replies come in pairs: numbers 0 and 2
      // answer the comment, 1 answers 0 and 3 answers 2. Their times divide the step, two replies
      // at one and two thirds of it, so they stay ahead of the next comment and reversing the list
      // is enough to order it.
      last = {
        ...comment,
        id: `${comment.id}-${reply}`,
        authorId: at(writers, seed + number + 1 + (reply % 3)),
        content: toHtml(at(answers, seed + reply)),
        at: time.add(((reply + 1) * step) / (replyCount + 1)),
        likes: reply % 4,
        under: comment,
        answers: reply % 2 ? last : comment,
      };
      thread.push(last);
    }
  });
  return thread.reverse();
}
