/*
 * Gives meals and snacks the dietitian's judgement by writing it into their records. Verdicts are
 * prepared once from compact strings, and a meal's place in the day selects one. Its texts and
 * point groups go onto the meal, and a matching reply is appended to the meal's list. Snacks get a
 * plain text answer without points.
 */
import { randomUUID } from "node:crypto";
import type { ExtraMeal, ScoreGroup } from "@/types/mealPlan";
import { type DayRecord, type MealRecord, timeOf } from "./records";

/** A name, its points and the verdict, then the tags; "-" marks a red one. */
function group(line: string, tags: string): ScoreGroup {
  // "进食分量|22/30|主食少了一点" gives the name, 22 of 30 points and the verdict. The tag "-主食偏少" loses its
  // dash and gets colour type 1; a tag without a dash gets 0.
  const [name = "", points = "", commentTypeDesc = ""] = line.split("|");
  const [score, totalScore] = points.split("/").map(Number);
  return {
    name,
    score: score ?? 0,
    totalScore: totalScore ?? 0,
    commentTypeDesc,
    itemList: tags.split(" ").map((tag) => ({
      name: tag.replace("-", ""),
      colorType: tag.startsWith("-") ? 1 : 0,
    })),
  };
}

/**
 * Apart from the summary and the groups, these fields have the names that they get on the meal, so
 * they can be copied over together.
 */
interface Verdict {
  scoreMsg: number;
  keepContent: string;
  boostContent: string;
  foodContent: string;
  summary: string;
  groups: ScoreGroup[];
}

const emoji = (place: number) => `<img src="/app/emoji/emoji_${place}.png" alt="" />`;

/**
 * The total must equal the sum of the group points: 28 + 22 + 24 + 14 = 88 in the first. The type
 * demands at least one verdict, which makes the fallback to the first one possible.
 */
const verdicts: [Verdict, ...Verdict[]] = [
  {
    scoreMsg: 88,
    keepContent: "蔬菜有两拳，颜色也丰富，继续保持。",
    boostContent: "主食略少，下午容易饿，可以加半拳杂粮。",
    foodContent: "",
    summary: `<p>整体搭配很好${emoji(14)}，吃饭时先吃蔬菜，再吃蛋白质，最后吃主食${emoji(13)}</p>`,
    groups: [
      group("食物搭配|28/30|主食、蛋白质、蔬菜都有", "搭配均衡 蔬菜充足"),
      group("进食分量|22/30|主食少了一点", "-主食偏少"),
      group("烹调方式|24/25|清淡少油", "少油少盐"),
      group("就餐时间|14/15|按时吃饭", "按时就餐"),
    ],
  },
  {
    scoreMsg: 96,
    keepContent: "先吃蔬菜的习惯很棒！",
    boostContent: "",
    foodContent: "明天可以把白米饭换成玉米或红薯，饱得更久。",
    summary: "",
    groups: [
      group("食物搭配|30/30|样样都有", "搭配均衡"),
      group("进食分量|28/30|七分饱刚刚好", "分量合适"),
      group("烹调方式|20/25|煎的时候油多了一点", "-油稍多"),
      group("就餐时间|15/15|按时吃饭", "按时就餐 细嚼慢咽"),
      group("加分项|3/5|自带便当", "自带便当"),
    ],
  },
  {
    scoreMsg: 100,
    keepContent: "这一餐挑不出毛病，照着吃就对了！",
    boostContent: "",
    foodContent: "",
    summary: "",
    groups: [
      group("食物搭配|30/30|样样都有", "搭配均衡"),
      group("进食分量|30/30|七分饱刚刚好", "分量合适"),
      group("烹调方式|25/25|清蒸最好", "少油少盐"),
      group("就餐时间|15/15|按时吃饭", "按时就餐"),
    ],
  },
];

/** The dietitian's verdict. */
export function score(day: DayRecord, meal: MealRecord, place: number, scoreTime = timeOf()) {
  // With three verdicts, breakfast, lunch and supper each get their own; a place of 3 would start
  // again at the first.
  const verdict = verdicts[place % verdicts.length] ?? verdicts[0];
  const { groups, summary, ...texts } = verdict;
  // The groups are assigned by reference, so meals with the same verdict share one list, which
  // must not be changed through a meal.
  Object.assign(meal, texts, {
    scoreStatus: 1,
    scoreTime,
    mealScoreList: groups,
    summaryContentRichText: summary,
  });
  // Scoring again would overwrite the fields above but add another reply here. The picture is the
  // meal's first photo at this moment, or none if it has no photos.
  meal.replyList.push({
    id: randomUUID(),
    objectId: day.id,
    objectItemId: meal.id,
    objectItemName: meal.name,
    objectType: "MealPlan",
    scoreDesc: `${verdict.scoreMsg}分`,
    mediaList: meal.clockInPathList.slice(0, 1),
    content: verdict.keepContent,
  });
}

/**
 * An empty reply still marks the snack as scored.
 */
export function answerExtra(extra: ExtraMeal, replyContent: string, scoreTime = timeOf()) {
  Object.assign(extra, { replyContent, scoreTime, scoreStatus: 1 });
}
