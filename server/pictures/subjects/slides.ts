/*
 * Makes one titled banner for each entry of a table.
 */
import { titledBanner } from "../shapes";
import type { Pictures } from "../words";

const words: Record<string, [thing: string, title: string, line: string]> = {
  plan: ["spiral-calendar", "今天吃什么？", "每天的计划都在这里"],
  sleep: ["crescent-moon", "早睡一小时", "第二天少饿一点"],
  partner: ["handshake", "一起把健康带给更多人", "合作伙伴招募中"],
  office: ["office-building", "走进企业的减脂课", "十二周，同事一起变轻"],
  mall: ["shopping-bags", "营养豆当钱花", "好物每周上新"],
  beans: ["coin", "营养豆怎么赚？", "打卡、推荐、写日记"],
};

/**
 * The key becomes the whole name, slide-plan for plan, so a new slide needs only a new entry. Its
 * three texts are spread in the order thing, title, line.
 */
export const pictures: Pictures = Object.entries(words).map(([name, texts]) => [
  new RegExp(`^slide-${name}$`),
  () => titledBanner(...texts),
]);
