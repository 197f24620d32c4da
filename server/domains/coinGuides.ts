/*
 * Holds the reward rates shown in the app and works out from them what a new membership earns.
 * `beans` serves both purposes, so a changed point there alters the guide and the result of
 * `membershipBeans` together. `coins` is separate text: its survey amount comes from a constant,
 * while figures such as the 5000 and 8000 repeat those of `beans` and have to be changed by hand.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { BeanStrategy, BeanStrategyItem, CoinStrategyEntry } from "@/types/bean";
import { on } from "../api";

/** For a friend who signs up after a shared card, and for her first weigh-in. */
export const FRIEND_BEANS = 20;
export const FRIENDS_WEIGH_IN_BEANS = 10;
export const SURVEY_BEANS = 20;
/** After a friend has paid. */
export const DAYS_TO_REWARD = 7;

/**
 * Names here are also lookup keys: `membershipBeans` compares them exactly, so rewording one
 * without the membership's own name loses its beans.
 */
const beans = {
  becomeVipList: [
    {
      name: "90天营养减脂服务",
      pointRange: "3000~5000",
      specList: [
        { specName: "90天标准版", point: 3000 },
        { specName: "90天尊享版", point: 4000 },
        { specName: "", objectValue: "180天安心版", point: 5000 },
      ],
    },
    { name: "30天体验营", pointRange: 400, specList: [] },
  ],
  recommendVipList: [
    {
      name: "90天营养减脂服务",
      pointRange: "5000~8000",
      specList: [
        { specName: "90天标准版", point: 5000 },
        { specName: "90天尊享版", point: 6000 },
        { specName: "180天安心版", point: 8000 },
      ],
    },
    { name: "30天体验营", pointRange: 800 },
  ],
  shareList: [
    { name: "好友通过链接注册", pointRange: FRIEND_BEANS },
    { name: "好友首次上称", pointRange: FRIENDS_WEIGH_IN_BEANS },
  ],
  describe: `营养豆在好友付款满${DAYS_TO_REWARD}天后到账；好友退款时，奖励会一并收回。`,
} satisfies BeanStrategy;

/** For a new membership: its buyer's own, or those of the friend who recommended it. */
export function membershipBeans(
  list: "becomeVipList" | "recommendVipList",
  { name, specName }: { name: string; specName: string },
): number {
  // The annotation widens the exact types that `satisfies` keeps, so that `specList` and
  // `objectValue` can be read where a line lacks them.
  const line: BeanStrategyItem | undefined = beans[list].find((item) => item.name === name);
  const spec = line?.specList?.find((one) => (one.specName || one.objectValue) === specName);
  // "90天标准版" under `becomeVipList` gives 3000. "30天体验营" has no specs and falls back to its range,
  // 400. An unknown spec of the 90-day service falls back to "3000~5000", which is no number, and
  // gives 0, as does an unknown name.
  return spec?.point ?? (Number(line?.pointRange) || 0);
}

const coins: CoinStrategyEntry[] = [
  {
    name: "会员奖励",
    content: "自己成为VIP会员，或推荐好友成为VIP会员，都能获得营养币。",
    detailList: ["自己开通：最高5000枚", "推荐好友开通：最高8000枚"],
  },
  {
    name: "每日打卡",
    content: "坚持记录，每天都有收获。",
    detailList: ["上称打卡：5枚", "完成每日任务：最高24枚", "打开宝箱：5~10枚"],
  },
  { name: "填写问卷", content: `认真填写问卷调查，提交后到账${SURVEY_BEANS}枚。`, detailList: [] },
];

export const handlers = [
  on($baseUrl.getBeanStrategy).forMember(() => beans),
  on($baseUrl.strategyPoint).forMember(() => coins),
];
