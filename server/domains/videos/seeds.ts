import type { MediaStatistic } from "@/types/video";
import { shared } from "../../records";

export interface Video {
  id: string;
  name: string;
  content: string;
  poster: string;
  /** What others have done with it. */
  likes: number;
  collects: number;
  shares: number;
  vid?: string;
  hasPosterTpl: boolean;
  couponId?: string;
  productId?: string;
}

/** How it can be shared: as a card, a poster, both or not at all. */
type Ways = "card" | "poster" | "both" | "none";
type Row = [clip: string, name: string, likes: number, ways: Ways, offer?: string];

const rows: Row[] = [
  ["egg", "减脂早餐别再只喝粥了！嫩滑蒸蛋羹，三步就好", 12346, "both"],
  ["stretch", "睡前五分钟拉伸，第二天腿都轻了", 8652, "card"],
  ["sugar", "一杯奶茶里有多少糖？看完再决定要不要点", 25810, "both", "coupon 3001"],
  ["salad", "五分钟减脂沙拉", 934, "poster"],
  [
    "run",
    "饭后坐着还是走走？营养教练带你做个小实验：同样一顿饭，走三十分钟的人血糖平稳得多，第二天的体重也更好看。鞋带系紧，跟着节奏一起迈大步吧！",
    10000,
    "both",
  ],
  ["fish", "清蒸鲈鱼，减脂又解馋", 3127, "none", "product 2002"],
  ["water", "喝水也会水肿？其实是喝错了时间", 10001, "card"],
  ["rice", "减脂期到底能不能吃米饭", 15000, "both", "coupon 3002"],
  ["sleep", "减脂期熬夜真的会胖", 7208, "poster"],
  ["soup", "减脂番茄菌菇汤，一大碗才一百千卡，晚上饿了就喝它", 4410, "both"],
  ["fruit", "水果什么时候吃最好？早上是金，晚上是什么？", 2096, "card", "product 2003"],
  ["plank", "平板支撑入门：二十秒也算数", 1688, "none"],
  ["egg", "减脂一天到底能吃几个鸡蛋", 6034, "card"],
  ["salad", "沙拉酱的热量，比你想的高三倍。换成油醋汁，再加半个牛油果，好吃又管饱", 3599, "both"],
  ["stretch", "肩颈酸痛？跟着做这三个动作", 9120, "poster"],
  ["rice", "减脂主食一拳头，怎么量才准", 812, "none"],
  ["sugar", "减脂戒糖第七天，我的皮肤和体重", 11873, "both", "coupon 3003"],
  ["fish", "不会做鱼的人，减脂餐也能零失败", 1045, "card"],
  ["run", "每天走一万步，膝盖疼怎么办", 5230, "both"],
  ["water", "起床第一杯水，温的还是凉的", 760, "poster"],
  ["soup", "减脂带饭族看过来：焖烧杯也能煮汤", 1327, "none"],
  ["sleep", "十一点前睡着的三个小办法", 4981, "both"],
  ["fruit", "这五种水果，减脂期可以放心吃", 8893, "card", "product 2001"],
  ["plank", "办公室里也能练的核心动作，不用换衣服，不用垫子，一把椅子就够", 2274, "both"],
  ["egg", "减脂吃鸡蛋：蒸、煮、煎，哪种最不长胖", 3345, "poster"],
];

const sharedAs = (ways: Ways, id: string): Pick<Video, "vid" | "hasPosterTpl"> => ({
  vid: ways === "card" || ways === "both" ? `v${id}` : undefined,
  hasPosterTpl: ways === "poster" || ways === "both",
});

export const videos = shared((): Video[] =>
  rows.map(([clip, name, likes, ways, offer = ""], place) => {
    const id = String(5001 + place);
    const [kind, offered] = offer.split(" ");
    return {
      id,
      name,
      content: `/up/clip/${clip}.mp4`,
      poster: `/up/clip/${clip}.jpg`,
      likes,
      collects: Math.round(likes / 3),
      shares: Math.round(likes / 12),
      ...sharedAs(ways, id),
      ...(kind === "coupon" && { couponId: offered }),
      ...(kind === "product" && { productId: offered }),
    };
  }),
);

interface Collect {
  userId: string;
  videoId: string;
  imagePath: string;
}

/** The newest first. */
export const collects = shared((): Collect[] =>
  ["5003", "5008", "5005", "5010", "5017"].flatMap((videoId) => {
    const video = videos().find(({ id }) => id === videoId);
    return video ? [{ userId: "1004", videoId, imagePath: video.poster }] : [];
  }),
);

/** What was counted of each video, and for whom. */
export const statistics = shared((): (MediaStatistic & { userId: string })[] =>
  ["5001", "5004", "5008"].map((id) => ({ id, userId: "1004", type: 1 })),
);
