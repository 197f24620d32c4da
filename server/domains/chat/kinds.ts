import type { Content } from "./groups";

const image = (file: string) => `/up/duvize/Image/${file}`;

/** Every message gets a file of its own, for the app tells them apart by their address. */
let last = 0;
const next = () => ++last;

/** A sample of each kind, by the word that asks the dietitian for it. */
export const kinds: Record<string, () => Content> = {
  图片: () => ({ type: "image", msg: image(`meal-${next()}.png`) }),
  表情: () => ({ type: "image", msg: image("smile.png"), isEmoImage: true }),
  视频: () => ({ type: "video", msg: image(`stretching-${next()}.mp4`) }),
  语音: () => ({ type: "voice", msg: image(`advice-${next()}.mp3`), playBackTime: 3 }),
  文件: () => ({
    title: "一周减脂食谱.pdf",
    type: "file",
    msg: "/stand-in/recipes.pdf",
    fileSize: "25KB",
  }),
  链接: () => ({
    title: "外出就餐怎么点菜不踩雷？",
    type: "href",
    msg: "/stand-in/article",
    hrefContent: "火锅、快餐、聚会，三个场景教你点出一桌低油低糖的好菜。",
    coverImage: image("cover-meal.png"),
  }),
  卡片: () => ({
    title: "看看今天的餐单",
    type: "appCard",
    msg: "pages/plan/diet-plan/diet-plan",
    coverImage: image("banner-meal.png"),
  }),
  位置: () => ({
    title: "静安营养指导中心",
    type: "location",
    msg: "上海市静安区南京西路1266号3楼",
    latitude: "31.228833",
    longitude: "121.451988",
  }),
  体重: () => ({ type: "weight", msg: "" }),
};
