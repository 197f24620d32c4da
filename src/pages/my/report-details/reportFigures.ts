import type { LevelItem, MenuReport } from "@/types/reportLog";

/** A change with the arrow of its direction; null when there is nothing to compare. */
export function changeText(change: number | null | undefined): string {
  if (change === null) return "--";
  if (change === undefined || Number.isNaN(change)) return "未知";
  if (change === 0) return "0";
  return change > 0 ? `↑${change}` : `↓${-change}`;
}

/** How often each meal was recorded, in per cent of the one that was most often. */
export function mealBars({ breakfastClockNum, lunchClockNum, supperClockNum }: MenuReport) {
  const meals = [
    { name: "早", count: breakfastClockNum },
    { name: "午", count: lunchClockNum },
    { name: "晚", count: supperClockNum },
  ];
  const most = Math.max(...meals.map(({ count }) => count));
  return meals.map(({ name, count }) => ({
    name,
    count,
    share: most > 0 ? Math.round((count / most) * 100) : 0,
  }));
}

/** The pieces of a ring, in the colours that its kind gives them in turn. */
export const slicesOf = (items: LevelItem[] | null | undefined, colours: string[]) =>
  (items ?? []).map(({ levelName, value }, place) => ({
    name: levelName,
    value,
    colour: colours[place],
  }));
