import dayjs, { type Dayjs } from "dayjs";
import type { CoinDetail } from "@/types/weighIn";
import { each } from "../records";
import type { Member } from "./members";

const purses = each((member: Member) => ({
  balance: member.vipType === 1 ? 0 : 260,
  earned: [] as { at: Dayjs; point: number }[],
}));

export function earnCoins(member: Member, point: number): CoinDetail {
  const purse = purses(member);
  purse.balance += point;
  purse.earned.push({ at: dayjs(), point });
  const today = purse.earned.filter(({ at }) => at.isSame(dayjs(), "day"));
  return {
    point,
    allPoint: today.reduce((sum, coin) => sum + coin.point, 0),
    userPoint: purse.balance,
  };
}
