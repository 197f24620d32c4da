import { $baseUrl } from "@/api/baseUrl";
import type { ToolBlock } from "@/types/pageInfo";
import { on } from "../api";

const blockList: ToolBlock[] = [
  {
    title: "BMI计算",
    joinNum: 28640,
    imagePath: "my-bmi-calculator.png",
    url: "/pages/my/bmi-calculate/bmi-calculate",
  },
  { title: "三餐打卡", joinNum: 91325, imagePath: "plan-lunch.png", url: "/pages/example/plan" },
  {
    title: "食物查询",
    joinNum: 15408,
    imagePath: "food-search.png",
    url: "/pages/plan/food-search/food-search",
  },
  {
    title: "减脂百科",
    joinNum: 7213,
    imagePath: "study-book.png",
    url: "https://www.tarvina.example/learn?from=home&tag=1",
  },
];

export const handlers = [
  on($baseUrl.getPageInfo).forAnyone(() => ({ blockList, PointShopStatus: 1 })),
];
