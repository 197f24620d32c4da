/*
 * Fills a sample member's day with meals, scores and snacks as if they had been recorded in the
 * past. The number of recorded meals depends on the member's state and on how many days ago it
 * was; zero leaves the day as it was opened. The day record is changed in place, and a second call
 * would add the snacks and replies again.
 */
import dayjs from "dayjs";
import type { Member } from "../members";
import { addedText, dateOf, type DayRecord, extraMeal, timeOf } from "./records";
import { answerExtra, score } from "./scores";

const clockIns = [
  { time: "08:05", text: "主食1拳：燕麦粥\n肉类1个：水煮蛋\n奶类1杯：纯牛奶" },
  {
    time: "12:20",
    text: "蔬菜2拳：西蓝花+茄子+木耳\n肉类1拳：虾仁蒸豆腐\n主食1拳：玉米+白米饭",
  },
  { time: "18:40", text: "蔬菜2拳：凉拌黄瓜+生菜\n肉类1掌：清蒸鲈鱼" },
];

const feelings = {
  happiness: "满足",
  fullFeel: "刚好饱了",
  salinity: "适中",
  oil: "少油",
  mealIntake: "吃完了",
};

/** How many of a day's meals a sample had recorded when the server started. */
function recordedMeals({ vipType, mobile }: Member, ago: number): number {
  if (vipType < 3) return 0;
  if (ago > 0) return 3;
  // The stored number starts with its country code, so the end is compared. That one sample has
  // breakfast and lunch today; others start today with nothing.
  return mobile?.endsWith("13800000004") ? 2 : 0;
}

/** Fills a day of the past. Today's latest meal still waits for its score. */
export function recordPast(member: Member, day: DayRecord, ago: number) {
  const recorded = recordedMeals(member, ago);
  if (recorded === 0) return;
  const date = dateOf(dayjs().subtract(ago, "day"));
  const now = timeOf();
  // No recorded moment may lie in the future: at 09:00 today, 12:20 becomes the current time. Text
  // comparison works because both sides are written largest unit first, with fixed widths.
  const at = (time: string) => {
    const moment = `${date} ${time}:00`;
    return moment < now ? moment : now;
  };

  day.itemsV2.slice(0, recorded).forEach((meal, place) => {
    const { time = "", text = "" } = clockIns[place] ?? {};
    // Varies from 1 to 4 photos: supper three days ago gives 1 + (2 + 3) % 4 = 2.
    const photos = 1 + ((place + ago) % 4);
    meal.clockInStatus = 1;
    meal.clockInDesc = text;
    meal.clockInPathList = Array.from(
      { length: photos },
      (_, photo) => `/up/match/meal-${date}-${place}${photo}.png`,
    );
    const isWaiting = ago === 0 && place === recorded - 1;
    // Scoring comes after the photos are set, since the reply takes its picture from them.
    if (!isWaiting) score(day, meal, place, at(time));
  });
  if (ago === 0) return;

  const [breakfast, lunch] = day.itemsV2;
  Object.assign(breakfast ?? {}, feelings, {
    secondClockInStatus: 1,
    secondClockInTime: at("08:40"),
    addDesc: [addedText("燕麦粥里加了一小把蓝莓", at("08:40"))],
  });
  lunch?.addDesc.push(addedText("下午三点有点饿，喝了一杯水", at("15:02")));

  const nuts = extraMeal("核桃2个，苹果半个", [`/up/match/meal-${date}-nuts.png`], at("10:10"));
  const yogurt = extraMeal("无糖酸奶1杯", [], at("15:30"));
  answerExtra(nuts, "坚果选得很好，一天一小把就够了。", at("10:35"));
  answerExtra(yogurt, "", at("15:50"));
  // This one is never answered, so its score status stays 0 beside the two answered snacks.
  const tomato = extraMeal("小番茄一把", [], at("21:05"));
  day.eatMoreList.push(nuts, yogurt, tomato);
}
