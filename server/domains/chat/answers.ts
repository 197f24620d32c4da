/*
 * Picks a ready-made reply: by the kind of message if it has one, else by the first pattern found
 * in the title, else a general line.
 */
import type { ChatItem } from "@/types/chat";

const byKind: Partial<Record<ChatItem["type"], string>> = {
  image: "照片收到了，看起来很不错！我记到你的饮食档案里[强]",
  video: "视频看过了，动作很标准[鼓掌]",
  voice: "听到啦，就按你说的来安排",
  file: "文件收到，我看完回复你",
};

/**
 * The order decides between several matches: "早上好，吃了吗" gets the greeting, not the advice on meals.
 */
const byWord: [RegExp, string][] = [
  [/早上好|早安/, "早上好[太阳] 昨晚睡得怎么样？记得空腹称重哦"],
  [/晚安|晚上好/, "晚安，早点休息，睡够七小时也是减脂[月亮]"],
  [/谢谢/, "不客气，有问题随时找我[爱心]"],
  [/吃|餐|饭/, "主食一拳、蛋白质一掌、蔬菜两捧，按这个比例搭配就好"],
  [/体重|重了|轻了/, "看一周的趋势，别被一天的数字影响心情[拥抱]"],
];

/** What the dietitian answers to a message. */
export const answerTo = ({ type, title = "" }: ChatItem): string =>
  byKind[type] ??
  byWord.find(([word]) => word.test(title))?.[1] ??
  "好的，我记下了。今天的水喝够了吗？";
