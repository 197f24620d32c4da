/*
 * Serves the shop where goods are paid in beans: a page of wares, a public log of bean movements
 * and the member's balance. Visitors may browse too; without a member, card marks nothing as
 * within reach.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { BeanProduct } from "@/types/product";
import { on } from "../../api";
import { matching, pageOf } from "../../lists";
import { coinBalance, coinEntries } from "../coins";
import { type Member, members } from "../members";
import { noteSearch } from "../searchRecords";
import { cheapestOf, isForBeans, isSoldOut, type Ware, wares } from "./catalogue";

/**
 * One unit is enough, and it need not be the cheapest one whose price card shows. It must be in
 * stock, carry no msg and cost no more beans than the balance.
 */
const canHave = ({ units }: Ware, member?: Member) =>
  member !== undefined &&
  units.some((unit) => !isSoldOut(unit) && !unit.msg && (unit.point ?? 0) <= coinBalance(member));

function card(ware: Ware, member?: Member): BeanProduct {
  const { point = 0, price, originalPrice } = cheapestOf(ware);
  return {
    id: ware.id,
    name: ware.name,
    imagePath: ware.pictures[0] ?? "",
    ...{ point, price, originalPrice },
    volume: ware.sold,
    isExchange: canHave(ware, member),
  };
}

/**
 * Any other type finds no filter here and lets all products through.
 */
const filters: Record<number, (product: BeanProduct) => boolean> = {
  1: ({ isExchange }) => isExchange,
  2: ({ price }) => price === 0,
};

/**
 * Spreading splits by code point, so a leading emoji isn't cut in half. "Anna" becomes "A**", an
 * empty name "**".
 */
const masked = (name: string) => `${[...name][0] ?? ""}**`;

export const handlers = [
  on($baseUrl.getBeanProductByPage).forAnyone(({ member, data }) => {
    // Further pages belong to the same search and aren't noted again.
    if (data.pageIndex === 1) noteSearch(member, "productPoint", data.keyword);
    const found = matching(wares().filter(isForBeans), data.keyword, ({ name }) => [name])
      .map((ware) => card(ware, member))
      .filter(filters[data.type] ?? (() => true));
    // Cut after filtering, so that pages are filled with matching products.
    return pageOf(found, data.pageIndex, data.pageSize);
  }),

  /** What all members have got and given, the newest first. */
  on($baseUrl.getBeanNewLog).forAnyone(({ data }) =>
    members()
      .flatMap((member) =>
        coinEntries(member)
          .slice(0, 10)
          .map((entry) => ({ ...entry, name: masked(member.nickName) })),
      )
      .toSorted((one, other) => other.at.diff(one.at))
      .slice(0, Number(data.limit) || 10)
      .map(({ name, notes, point }) => `${name} ${notes} ${point > 0 ? "+" : ""}${point}营养豆`),
  ),

  on($baseUrl.showPersonalProperty).forMember(({ member }) => ({ point: coinBalance(member) })),
];
