import { titledBanner } from "../shapes";
import type { Pictures } from "../words";

const words: Record<string, [thing: string, title: string, line: string]> = {
  full: ["green-salad", "90天营养减脂服务", "一对一教练 · 专属餐单 · 每日陪伴"],
  trial: ["spiral-calendar", "30天体验营", "先试一个月，再决定"],
  talk: ["speech-balloon", "一对一营养咨询", "40分钟，问清楚怎么吃"],
};

export const pictures: Pictures = Object.entries(words).map(([name, texts]) => [
  new RegExp(`^(product|service)-${name}$`),
  () => titledBanner(...texts, 260),
]);
