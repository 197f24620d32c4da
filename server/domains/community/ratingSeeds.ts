/*
 * Makes up the buyers' comments on a product, with scores and media, from fixed texts. Everything
 * but the dates follows from the type, the id and the place in the list.
 */
import dayjs from "dayjs";
import type { MaterialItem } from "@/types/dynamic";
import type { Comment } from "./comments";
import { writers } from "./people";

/**
 * Found by object type. For a type that isn't here the comments are still made, but with empty
 * text.
 */
const said: Record<string, string[]> = {
  Service: [
    "三个月瘦了十六斤，最大的收获是知道怎么吃了。",
    "教练每天都点评，忙的时候也会提醒我喝水。",
    "工具箱很实用，油壶天天在用。",
    "平台期教练帮我调了餐单，两周就过去了。",
    "给妈妈也买了一份。",
    "比预想的轻松，没有饿过肚子。",
  ],
  Goods: [
    "做工很好，和图片一样。",
    "发货很快，包装也用心。",
    "用了一周来评价：方便，天天都用得上。",
    "颜色比图片上深一点，不影响使用。",
    "家里人都说好，准备再买一个。",
  ],
};

const pictures = (count: number): MaterialItem[] =>
  Array.from({ length: count }, (_, place) => ({
    id: `${place}`,
    materialType: 1,
    materialUrl: `/up/dynamic/meal-${40 + place}-1.png`,
  }));
const film: MaterialItem = { id: "film", materialType: 0, materialUrl: "/up/clip/salad.mp4" };

/** By the place of the comment; all others are of text alone. */
const media: Record<number, MaterialItem[]> = {
  0: [...pictures(2), film],
  2: pictures(12),
  5: [film],
  9: pictures(4),
  14: pictures(1),
};

/**
 * Products not named here get 7. The 0 is kept, because `??` replaces only a missing value, so
 * "2024" has no comments.
 */
const counts: Record<string, number> = { "2001": 23, "2002": 4, "2024": 0, "2031": 1 };

/** What buyers have said of a product, the newest first. */
export function seedRatings(objectType: string, objectId: string): Comment[] {
  // The texts repeat when there are more comments than texts. Scores go 5, 4, 5, 4 by place,
  // except that every seventh, such as place 6, gets 3.
  const texts = said[objectType] ?? [];
  return Array.from({ length: counts[objectId] ?? 7 }, (_, place) => ({
    id: `${objectType}-${objectId}-${place}`,
    ...{ objectType, objectId },
    authorId: writers[(place * 5 + 3) % writers.length] ?? "1004",
    content: texts[place % texts.length] ?? "",
    at: dayjs().subtract(2 + 4 * place, "day"),
    likes: 0,
    rating: { score: place % 7 === 6 ? 3 : 5 - (place % 2), mediaList: media[place] ?? [] },
  }));
}
