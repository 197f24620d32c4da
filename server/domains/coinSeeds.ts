/*
 * Makes up the bean entries a member starts with: none for type 1, just the purchase for type 2,
 * and for others the large entries mixed with 39 small ones. Both tables count in days before
 * today, which are sorted and then turned into times.
 */
import dayjs from "dayjs";
import type { CoinEntry } from "./coins";
import type { Member } from "./members";

/** Newest first: days ago, beans, what for. */
const great: [daysAgo: number, point: number, notes: string][] = [
  [14, -1200, "兑换商品：控油喷壶"],
  [15, -3000, "兑换商品：高蛋白代餐奶昔"],
  [16, -2600, "兑换商品：营养师的一百道家常菜"],
  [20, -500, "兑换现金5元"],
  [26, 5000, "推荐好友成为VIP会员"],
  [38, 5000, "成为VIP会员"],
];
const small: [point: number, notes: string][] = [
  [5, "上称打卡"],
  [10, "成长日记被评为优质内容"],
  [5, "上称打卡"],
  [8, "打开宝箱"],
  [20, "分享链接，好友注册"],
  [5, "上称打卡"],
  [6, "打开宝箱"],
];
const SMALL_COUNT = 39;

/** Whoever is in service has been earning for a while; whoever waits for it has bought it. */
export function coinSeeds({ vipType }: Member): CoinEntry[] {
  if (vipType === 1) return [];
  // Relies on the purchase being the last row of `great`.
  const bought = great.slice(-1);
  const days = Array.from({ length: SMALL_COUNT }, (_, day) => day + 1);
  // The half day keeps small entries from tying with large ones: day 1 becomes 0.5 and lands at
  // 21:00 yesterday, while whole days land at 9:00.
  const earned = days.map((day): (typeof great)[number] => [
    day - 0.5,
    ...(small[day % small.length] ?? [5, "上称打卡"]),
  ]);
  const entries = vipType === 2 ? bought : [...great, ...earned];
  return entries
    .toSorted(([one], [other]) => one - other)
    .map(([daysAgo, point, notes], place) => ({
      id: `${place}`,
      at: dayjs()
        .startOf("day")
        .subtract(daysAgo * 24, "hour")
        .add(9, "hour"),
      point,
      notes,
    }));
}
