import { randomUUID } from "node:crypto";
import dayjs, { type Dayjs } from "dayjs";
import { each } from "../../records";
import type { Member } from "../members";

/** Money that came to a wallet or, below 0, left it. */
export interface Movement {
  readonly id: string;
  readonly at: Dayjs;
  readonly cents: number;
  readonly typeName: string;
  readonly notes: string;
  /** Beans that were given for it. */
  readonly point?: number;
}

type Seed = [yuan: number, typeName: string, notes?: string];

const today: Seed = [18.8, "分享返现", "好友购买了控油喷壶"];
const rewards: Seed[] = [
  [12.5, "分享返现", "好友购买了智能体脂秤"],
  [199, "推荐奖励", "好友开通了90天营养减脂服务"],
  [6.6, "打卡红包"],
  [3.2, "分享返现"],
];
const SEEDS = 45;

/** The withdrawals that are seeded in `withdrawals.ts`, by days ago. */
const paidOut: Record<number, Seed> = {
  2: [-88, "提现"],
  9: [-500, "提现"],
  12: [200, "提现退回", "支付宝账号与姓名不一致"],
  13: [-200, "提现"],
  30: [-300.5, "提现"],
};

const seeded = (place: number): Seed =>
  paidOut[place] ?? (place ? rewards[place % rewards.length] : undefined) ?? today;

function seeds(): Movement[] {
  const exchange = { point: 500, cents: 500, typeName: "营养豆兑换", notes: "" };
  return Array.from({ length: SEEDS }, (_, place) => {
    const [yuan, typeName, notes = ""] = seeded(place);
    return {
      id: `${place}`,
      at: place
        ? dayjs()
            .startOf("day")
            .subtract(place * 24 - 15, "hour")
        : dayjs(),
      ...(place === 20 ? exchange : { cents: Math.round(yuan * 100), typeName, notes }),
    };
  });
}

/** Newest first. */
export const movements = each(({ vipType }: Member) => (vipType > 2 ? seeds() : []));

export function move(member: Member, movement: Omit<Movement, "id" | "at">) {
  movements(member).unshift({ id: randomUUID(), at: dayjs(), ...movement });
}

export const inYuan = (cents: number) => cents / 100;

const sum = (moved: Movement[]) => moved.reduce((total, { cents }) => total + cents, 0);

/** In cents. */
export const balanceOf = (member: Member) => sum(movements(member));

/** What was earned today, in cents: what comes back from a refused withdrawal isn't. */
export const earnedToday = (member: Member) =>
  sum(
    movements(member).filter(
      ({ cents, at, typeName }) =>
        cents > 0 && typeName !== "提现退回" && at.isSame(dayjs(), "day"),
    ),
  );
