/*
 * Serves the page of a single dietitian by joining her entry in the shared list with a background
 * kept here by id. The list decides who exists; a background is optional. Whoever has none is
 * shown with the list's fields alone.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { DietitianProfile } from "@/types/dietitian";
import { on } from "../api";
import { refuse } from "../refusal";
import { dietitians } from "./dietitians";

type Background = Pick<
  DietitianProfile,
  "certification" | "officialApprove" | "descMp4" | "officialImage" | "sex"
>;

/**
 * Pictures count from 0, so four of them end in 0 to 3.
 */
const certificates = (id: string, count: number) =>
  Array.from({ length: count }, (_, place) => `/up/dietitian/certificate-${id}-${place}.png`);

const backgrounds: Record<string, Background> = {
  d1: {
    certification: "中国注册营养师 · 国家二级公共营养师",
    officialApprove: "Tarvina金牌营养教练",
    descMp4: "/up/clip/salad.mp4",
    officialImage: certificates("d1", 4),
    sex: 0,
  },
  d2: { certification: "美国运动医学会认证教练", descMp4: "/up/clip/plank.mp4", sex: 1 },
  d3: { certification: "临床营养学硕士", officialImage: certificates("d3", 2), sex: 0 },
  d4: { certification: "国家二级公共营养师", sex: 1 },
};

export const handlers = [
  on($baseUrl.getMyDieParticulars).forMember(({ data }) => {
    const dietitian = dietitians().find(({ id }) => id === data.id);
    if (!dietitian) throw refuse("没有找到这位营养教练");
    // Picked one by one, so fields such as doingUserCount stay out of the answer. Spreading a
    // background that is undefined adds nothing.
    const { id, name, imagePath, totalUserCount, score, totalDiffWeight, desc } = dietitian;
    return {
      ...{ id, name, imagePath, totalUserCount, score, totalDiffWeight, desc },
      ...backgrounds[id],
    };
  }),
];
