import type { FoodRecord } from "@/types/food";

const sources = [
  { name: "碳水", field: "carbohydrate", kilocalories: 4 },
  { name: "蛋白质", field: "protein", kilocalories: 4 },
  { name: "脂肪", field: "fat", kilocalories: 9 },
] as const;

type Macros = Pick<FoodRecord, "carbohydrate" | "protein" | "fat">;

/** Where a food's energy comes from, with the weights in g. */
export function energySplit(food: Macros) {
  const parts = sources.map(({ name, field, kilocalories }) => {
    const stored = food[field] ?? 0;
    return { name, weight: (stored / 1000).toFixed(4), energy: kilocalories * stored };
  });
  const total = parts.reduce((sum, { energy }) => sum + energy, 0);
  return parts.map(({ name, weight, energy }) => {
    const tenths = total > 0 ? Math.round((1000 * energy) / total) : 0;
    return { name, weight, percent: (tenths / 10).toFixed(1) };
  });
}

/** The glycaemic index and load above which a food counts as middle, and as high. */
const bounds = { GI: [55, 70], GL: [10, 20] } as const;

export function glucoseBand(kind: "GI" | "GL", value: number | null | undefined): string {
  if (!value) return "-";
  const [middle, high] = bounds[kind];
  const level = value > high ? "高" : value > middle ? "中" : "低";
  return `${level}${kind}食物`;
}
