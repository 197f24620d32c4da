/*
 * Answers the page request with a fixed list of tool tiles, the same for everyone and without a
 * login.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { ToolBlock } from "@/types/pageInfo";
import { on } from "../api";

/**
 * JSON holds quotes and braces, so it is encoded to travel as a single query value in the address
 * of the last tile.
 */
const foodArticles = encodeURIComponent(JSON.stringify({ encyclopediaDomain: "food" }));

const blockList: ToolBlock[] = [
  {
    title: "BMI计算",
    joinNum: 28640,
    imagePath: "my-bmi-calculator.png",
    url: "/pages/my/bmi-calculate/bmi-calculate",
  },
  { title: "三餐打卡", joinNum: 91325, imagePath: "plan-lunch.png", url: "/pages/example/plan" },
  {
    title: "优秀范例",
    joinNum: 15408,
    imagePath: "food-example.png",
    url: "/pages/plan/example/example",
  },
  {
    title: "减脂百科",
    joinNum: 7213,
    imagePath: "study-book.png",
    url: `/pages/find/more-article/more-article?moreData=${foodArticles}`,
  },
];

export const handlers = [
  on($baseUrl.getPageInfo).forAnyone(() => ({ blockList, PointShopStatus: 1 })),
];
