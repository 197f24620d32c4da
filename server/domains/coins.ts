/*
 * Keeps a member's beans as a list of signed entries and sums them whenever a balance is needed,
 * so no stored total can drift from the list. The list starts with the seeds, and `book` puts
 * later changes at the front, which keeps it newest first. Earning, spending and taking back all
 * end in `book` and take a positive amount; they differ in sign and in what happens when the
 * balance is short.
 */
import { randomUUID } from "node:crypto";
import dayjs, { type Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { CoinDetail } from "@/types/weighIn";
import { on } from "../api";
import { pageOf } from "../lists";
import { each } from "../records";
import { refuse } from "../refusal";
import { coinSeeds } from "./coinSeeds";
import type { Member } from "./members";

/** Nutrition beans, also called coins, that came or, below 0, went. */
export interface CoinEntry {
  readonly id: string;
  readonly at: Dayjs;
  readonly point: number;
  /** What for. */
  readonly notes: string;
}

/** Newest first. */
export const coinEntries = each((member: Member): CoinEntry[] => coinSeeds(member));

const sum = (entries: CoinEntry[]) => entries.reduce((total, { point }) => total + point, 0);

export const coinBalance = (member: Member) => sum(coinEntries(member));

/**
 * Changes the list in place, so it depends on `coinEntries` returning the same array for a member
 * on later calls.
 */
const book = (member: Member, point: number, notes: string) =>
  coinEntries(member).unshift({ id: randomUUID(), at: dayjs(), point, notes });

export function earnCoins(member: Member, point: number, notes: string): CoinDetail {
  book(member, point, notes);
  // Read after booking, so the new entry counts. With 5 earned and 3 spent earlier today, earning
  // 10 gives an `allPoint` of 15; the 3 lower only `userPoint`.
  const today = coinEntries(member).filter(
    (entry) => entry.point > 0 && entry.at.isSame(dayjs(), "day"),
  );
  return { point, allPoint: sum(today), userPoint: coinBalance(member) };
}

export function spendCoins(member: Member, point: number, notes: string) {
  // Spending the exact balance is allowed, and a refusal comes before anything is booked.
  if (coinBalance(member) < point) throw refuse("营养豆不足");
  book(member, -point, notes);
}

/** What was earned for nothing, as far as it isn't spent. */
export function takeBackCoins(member: Member, point: number, notes: string) {
  // Taking back 20 from a balance of 12 books -12. At 0 or below nothing is booked, so this never
  // pushes a balance under zero.
  const left = Math.min(point, coinBalance(member));
  if (left > 0) book(member, -left, notes);
}

const filters: Record<string, (entry: CoinEntry) => boolean> = {
  in: ({ point }) => point >= 0,
  out: ({ point }) => point < 0,
};

export const handlers = [
  on($baseUrl.myPoint).forMember(({ member, data }) => {
    // Any value other than "in" or "out" lists everything. An entry of 0 counts as "in", here and
    // in the answer below.
    const entries = coinEntries(member).filter(filters[data.inOrOut] ?? (() => true));
    const { list, ...marks } = pageOf(entries, data.pageIndex, data.pageSize);
    return {
      allPoint: coinBalance(member),
      pageList: {
        ...marks,
        list: list.map(({ id, at, point, notes }) => ({
          id,
          notes,
          createTime: at.format("YYYY-MM-DD HH:mm:ss"),
          inOrOut: point < 0 ? "out" : "in",
          realPoint: Math.abs(point),
        })),
      },
    };
  }),
];
