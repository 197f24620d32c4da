import type { BmiInput, FatLossPlanType, ReduceFatPlanInfo, ReduceFatPlanItem } from "@/types/bmi";

type Body = Pick<BmiInput, "sex" | "height" | "weight" | "age">;

/** What each way asks for: kg a week, and kcal burnt a day. */
const ways: { type: FatLossPlanType; pace: number; burnt: number; fitCrowd: string[] }[] = [
  {
    type: "conservation",
    pace: 0.5,
    burnt: 150,
    fitCrowd: ["第一次认真减脂、希望慢慢来的人", "有慢性疾病、需要平稳减重的人"],
  },
  {
    type: "standard",
    pace: 0.8,
    burnt: 250,
    fitCrowd: ["作息规律、能按时吃三餐的人", "每周能运动三次的人"],
  },
  {
    type: "radicalization",
    pace: 1.1,
    burnt: 400,
    fitCrowd: ["身体健康、希望尽快看到变化的人", "有运动习惯的人"],
  },
];

/** Longer plans count months. */
const MOST_WEEKS = 12;
const MOST_POINTS = 10;

const round = (value: number, step = 1) => Math.round(value / step) * step;
const toTenths = (value: number) => Number(value.toFixed(1));

/** By the formula of Mifflin and St Jeor, for a day with little movement. */
const needOf = ({ sex, height, weight, age }: Body) =>
  1.35 * (10 * weight + 6.25 * height - 5 * age + (sex ? 5 : -161));

function planOf(setId: string, body: Body, loss: number, way: (typeof ways)[number]) {
  const { type, pace, burnt, fitCrowd } = way;
  const weeks = Math.max(1, Math.ceil(loss / pace));
  const isInWeeks = weeks <= MOST_WEEKS;
  const itemSize = isInWeeks ? weeks : Math.ceil(weeks / 4);
  const points = Math.min(itemSize, MOST_POINTS);
  const periods = Array.from({ length: points + 1 }, (_, point) =>
    Math.round((point * itemSize) / points),
  );
  const eaten = Math.max(1200, round(needOf(body) + burnt - 1100 * pace, 10));
  const grams = (share: number, energy: number) => Math.round((eaten * share) / energy);
  return {
    id: `${setId}-${type}`,
    ...{ type, fitCrowd, itemSize, itemType: isInWeeks ? "week" : "month" },
    x: periods.map((period) => (period ? `${period}${isInWeeks ? "周" : "月"}` : "现在")),
    y: periods.map((period) => toTenths(body.weight - (loss * period) / itemSize)),
    planDays: itemSize * (isInWeeks ? 7 : 30),
    ...{ inLargeCalorie: eaten, outLargeCalorie: burnt },
    averageWeight: Number((loss / (itemSize * (isInWeeks ? 7 : 30))).toFixed(2)),
    caloricCurve: {
      series: [
        {
          data: [
            { name: "蛋白质", value: 30 },
            { name: "碳水化合物", value: 45 },
            { name: "脂肪", value: 25 },
          ],
        },
      ],
    },
    proteinWeight: grams(0.3, 4),
    carbohydrate: grams(0.45, 4),
    fatWeight: grams(0.25, 9),
  } satisfies ReduceFatPlanItem;
}

/** The three ways to a target; none for who is there already. */
export function planSet(
  id: string,
  body: Body,
  jinAbove: number,
  videoPath: string,
): ReduceFatPlanInfo | null {
  const loss = toTenths(jinAbove / 2);
  if (loss <= 0) return null;
  return {
    id,
    videoPath,
    ensure: "按方案执行而没有减到目标体重，我们继续免费服务，直到达成；仍不满意，全额退款。",
    harvest: ["吃饱也能瘦", "看懂食物的热量", "稳定的作息", "一份自己的食谱", "更好的体检指标"],
    suggestWeightKg: loss,
    reduceFatList: ways.map((way) => planOf(id, body, loss, way)),
  };
}
