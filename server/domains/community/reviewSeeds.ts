/*
 * Makes up the students' reviews of a dietitian as comments that carry a score, media and weights.
 * How many there are depends on the dietitian, and the rest follows from the place in the list.
 */
import dayjs from "dayjs";
import type { MaterialItem } from "@/types/dynamic";
import type { Comment } from "./comments";

/**
 * The order matters: the last text gets 3 points and the fifth has no score. The empty one is a
 * review that consists of a picture alone.
 */
const said = [
  "教练特别有耐心，我半夜问的问题，第二天一早就有回答。三个月下来，裙子小了两个码。",
  "以前试过很多办法，都是瘦了又胖。这次学会了怎么配一餐，心里有底了。",
  "",
  "出差多，本来担心坚持不了。教练把机场和高铁上能吃的都给我列好了。",
  "平台期的时候差点放弃，谢谢教练一直陪着我！",
  "体检报告上的脂肪肝没有了，全家都跟着我一起吃。",
  "第一次有人告诉我，可以吃饱。",
  "孩子说妈妈变好看了，哈哈。",
  "如果回复能再快一点就更好了，其他都很满意。",
];

const medium = (materialType: 0 | 1, materialUrl: string): MaterialItem => ({
  materialType,
  materialUrl,
});

/**
 * Handed out in turns of four, so places 0, 4 and 8 all show the first set.
 */
const media: MaterialItem[][] = [
  [
    medium(1, "/up/case/figure-before-31.png"),
    medium(0, "/up/clip/run.mp4"),
    medium(1, "/up/case/figure-after-31.png"),
    medium(1, "/up/dynamic/meal-31-1.png"),
    medium(1, "/up/dynamic/meal-32-2.png"),
  ],
  [],
  [medium(1, "/up/dynamic/meal-33-1.png")],
  [],
];

/** How many students of a dietitian have told what they think. */
const counts: Record<string, number> = { d1: 9, d2: 5, d3: 1 };

/** The newest first. */
export const seedReviews = (dietitianId: string): Comment[] =>
  said.slice(0, counts[dietitianId] ?? 0).map((content, place) => {
    // Place 2 gives 61.5 + 2.4 * 3 = 68.7, hence a target of 60 and a loss of 5.5 + 1.3 * 6 =
    // 13.3. Rounding to one digit below removes the traces of binary fractions.
    const originalWeight = 61.5 + 2.4 * ((place * 5) % 7);
    const totalDiffWeight = 5.5 + 1.3 * ((place * 3) % 8);
    return {
      id: `Dietitian-${dietitianId}-${place}`,
      objectType: "Dietitian",
      objectId: dietitianId,
      authorId: place === 1 ? "1005" : `case-member-${1 + ((place * 5) % 13)}`,
      content,
      at: dayjs().subtract(4 + 17 * place, "day"),
      likes: 0,
      rating: {
        score: place === said.length - 1 ? 3 : place === 4 ? undefined : 5,
        mediaList: media[place % media.length] ?? [],
        originalWeight: Number(originalWeight.toFixed(1)),
        targetWeight: Math.round(originalWeight - 9),
        totalDiffWeight: Number(totalDiffWeight.toFixed(1)),
      },
    };
  });
