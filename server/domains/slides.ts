/*
 * Answers which banners a place in the app shows. The request's type picks a function from
 * banners, which builds its list when asked, so diary banners follow the current posts while the
 * others come from fixed pictures and paths.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { Slide, SlideRequest } from "@/types/slide";
import { on } from "../api";
import { posts, shownPost } from "./community/posts";

/**
 * Without an explicit skipWay, a path gives 1 and no path gives 0; the partner banner passes 2
 * itself.
 */
const slide = (picture: string, path = "", skipWay = path ? 1 : 0): Slide => ({
  imagePath: `/up/slide/${picture}.png`,
  path,
  skipWay,
});
const plan = slide("slide-plan", "/pages/example/plan");
const beans = slide("slide-beans", "/pages/my/bean-course/bean-course");

/** Each leads to its diary. */
const diaries = (): Slide[] =>
  Object.entries({ "post-2": "meal-4", "post-6": "landscape-2" }).flatMap(([id, picture]) => {
    const post = posts().find((one) => one.id === id);
    // A post that is gone drops its banner instead of failing the whole list.
    if (!post) return [];
    const { title, ownerName, ownerImagePath, createTime } = shownPost(post, undefined);
    return {
      ...slide(picture, `/pages/find/dynamic-details/dynamic-details?id=${id}`),
      name: title ?? "",
      userObjectNickName: ownerName,
      userObjectImagePath: ownerImagePath,
      createTime,
    };
  });

/** The banners of the app, by their place. */
const banners: Record<SlideRequest["type"], () => Slide[]> = {
  InformCentre: () => [plan, beans, slide("slide-sleep")],
  Cooperation: () => [slide("slide-partner", "/stand-in/article", 2), slide("slide-office")],
  PointMall: () => [slide("slide-mall"), beans],
  GrowthDiaryHomepage: diaries,
};

/**
 * Checks own keys only, so a type such as "toString" gets an empty list rather than an inherited
 * function.
 */
const isPlace = (type: string): type is SlideRequest["type"] => Object.hasOwn(banners, type);

export const handlers = [
  on($baseUrl.selectSlide).forAnyone(({ data }) =>
    isPlace(data.type) ? banners[data.type]() : [],
  ),
];
