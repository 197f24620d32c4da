/*
 * Lists weight-loss stories page by page with their likes. The stories are built once from a table
 * and shared, and withLikes adds what changes, the likes given here and whether the reader is
 * among them, to a copy for each reply.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { SuccessCase } from "@/types/successCase";
import { on } from "../api";
import { pageOf } from "../lists";
import { shared } from "../records";
import { isLikedBy, likeCount } from "./likes";
import type { Member } from "./members";

type Story = [name: string, height: number, from: number, to: number, days?: number];

/**
 * A row's place decides its ids, pictures and counts, so inserting one in the middle shifts those
 * of all later stories, along with the likes stored under their ids.
 */
const stories: Story[] = [
  ["小鹿不吃糖", 162, 71.5, 57.4, 112],
  ["阿宁", 158, 66, 54.5, 90],
  ["跑步的鱼", 165, 78.2, 61.9, 147],
  ["早睡小姐", 160, 63.5, 55.2, 63],
  ["豆豆妈妈", 163, 74.8, 60, 168],
  ["一颗番茄", 168, 69.9, 60.4, 84],
  ["安静的木木", 157, 61.2, 57.7],
  ["青柠", 166, 82.6, 64.3, 196],
  ["晴天有云", 161, 68.4, 56.6, 105],
  ["七月半糖", 159, 65.7, 55.9, 91],
  ["山茶", 164, 73.1, 59.8, 126],
  ["会飞的橘子", 170, 85, 68.2, 175],
  ["慢慢来", 156, 60.8, 52.3, 98],
];

/**
 * Rounding removes floating-point residue: 71.5 to 57.4 gives 14.1. Counts fall with the place,
 * from 214 likes for the first story to 58 for the 13th. A row without days leaves totalDays
 * undefined.
 */
export const successCases = shared((): SuccessCase[] =>
  stories.map(([userNickName, height, originalWeight, endWeight, totalDays], place) => ({
    id: `case-${place + 1}`,
    userId: `case-member-${place + 1}`,
    userNickName,
    userImagePath: `/up/duvize/Image/head-woman-case-${place}.png`,
    height,
    originalPicture: `/up/case/figure-before-${place}.png`,
    originalWeight,
    endPicture: `/up/case/figure-after-${place}.png`,
    endWeight,
    diffTotalWeight: Math.round(10 * (originalWeight - endWeight)) / 10,
    totalDays,
    browseCount: 1860 - 97 * place,
    favour: 214 - 13 * place,
    isFavour: false,
  })),
);

/**
 * The stored favour stays the starting count; writing the sum back would count the same likes
 * again at the next reading.
 */
export const withLikes = (story: SuccessCase, reader: Member | undefined): SuccessCase => ({
  ...story,
  favour: story.favour + likeCount("Case", story.id),
  isFavour: isLikedBy(reader, "Case", story.id),
});

export const handlers = [
  on($baseUrl.getSuccessCase).forAnyone(({ member, data }) => {
    // Pages first, so likes are looked up only for the stories sent.
    const page = pageOf(successCases(), data.pageIndex, data.pageSize);
    return { ...page, list: page.list.map((story) => withLikes(story, member)) };
  }),
];
