import { $baseUrl } from "@/api/baseUrl";
import type { Slide, SlideRequest } from "@/types/slide";
import { on } from "../api";
import { dietitian } from "./members";

const slide = (picture: string, path = "", skipWay = path ? 1 : 0): Slide => ({
  imagePath: `/up/slide/${picture}.png`,
  path,
  skipWay,
});
const plan = slide("slide-plan", "/pages/example/plan");
const beans = slide("slide-beans", "/pages/my/bean-course/bean-course");

const diary = (picture: string, name: string, createTime: string): Slide => ({
  ...slide(picture, "/pages/example/find-new"),
  name,
  userObjectNickName: dietitian.name,
  userObjectImagePath: dietitian.imagePath,
  createTime,
});

/** The banners of the app, by their place. */
const banners: Record<SlideRequest["type"], Slide[]> = {
  InformCentre: [plan, beans, slide("slide-sleep")],
  Cooperation: [
    slide("slide-partner", "https://partner.example/tarvina", 2),
    slide("slide-office"),
  ],
  PointMall: [slide("slide-mall"), beans],
  GrowthDiaryHomepage: [
    diary("meal-4", "把三餐记下来，十二周轻了十六斤", "2026-11-08 09:20:00"),
    diary("landscape-2", "从走路开始的一年", "2026-10-21 18:05:00"),
  ],
};

const isPlace = (type: string): type is SlideRequest["type"] => Object.hasOwn(banners, type);

export const handlers = [
  on($baseUrl.selectSlide).forAnyone(({ data }) => (isPlace(data.type) ? banners[data.type] : [])),
];
