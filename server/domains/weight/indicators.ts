/*
 * Describes as data how each body figure is named, measured against bounds and commented on. One
 * list needs only weight and height, the other a full composition. A consumer takes an indicator's
 * value, counts the bounds it has reached and uses that count as the index into the levels. The
 * level's tone then picks the advice, so levels, bounds and advice of an entry have to be changed
 * together.
 */
import { bmiClasses, bmiStandards } from "@/common/bmiStandards";
import type { Build, Composition } from "./composition";

/** How a level is meant. */
type Tone = "low" | "good" | "high" | "bad";
/**
 * The name is shown; the tone is the key into the advice, and several levels of one indicator may
 * share a tone.
 */
type Level = [name: string, tone: Tone];

/**
 * Levels and bounds run upwards side by side: bounds[0] is where levels[1] begins, so there is one
 * bound fewer than there are levels. A value equal to a bound already belongs to the higher level.
 * An indicator has either a value with bounds or, like the body shape, a place that gives the
 * index directly.
 */
export interface Indicator<Figures> {
  code: string;
  name: string;
  unit?: string;
  value?(figures: Figures): number;
  /** From the lowest on. Without levels, there is nothing to judge. */
  levels?: Level[];
  /** Where the levels after the first begin. */
  bounds?(figures: Figures): number[];
  /** Chooses the level where no value does. */
  place?(figures: Figures): number;
  /** What to do about a level that isn't good. */
  advice?: Partial<Record<Tone, string>>;
  /** No analysis is offered. */
  hasNoTitle?: true;
}

/**
 * Matched to the BMI classes by position, so the order of both matters. A class beyond the fifth
 * falls back to "bad".
 */
const tones: Tone[] = ["low", "good", "high", "bad", "bad"];
const bmiLevels = bmiClasses.map((name, place): Level => [name, tones[place] ?? "bad"]);
const bmiBounds = bmiStandards[0]?.bounds ?? [];

/**
 * For figures where too much is as unwelcome as too little. In lowToGreat below, the top level is
 * good as well, so only a low value calls for advice.
 */
const lowToHigh: Level[] = [
  ["偏低", "low"],
  ["标准", "good"],
  ["偏高", "high"],
];
const lowToGreat: Level[] = [
  ["偏低", "low"],
  ["标准", "good"],
  ["优秀", "good"],
];

const oneDecimal = (value: number) => Number(value.toFixed(1));
/**
 * Bounds as parts of a weight: shares(60, 0.21, 0.28) gives 12.6 and 16.8.
 */
const shares = (of: number, ...parts: number[]) => parts.map((part) => oneDecimal(of * part));

const eatMore = "每餐吃够一掌心的肉蛋奶或豆制品，再配上每周两三次力量练习，会慢慢补上来。";
const loseFat = "保证睡眠，少油少糖，每天快走半小时，脂肪会慢慢减下去。";

/** What a typed weight tells too. */
export const buildIndicators: Indicator<Build>[] = [
  {
    code: "BodyWeight",
    name: "体重",
    unit: "kg",
    value: ({ weight }) => weight,
    levels: bmiLevels,
    // The best weight belongs to a BMI of 22, so bound / 22 scales it to the weight at that bound.
    // With a best weight of 55 kg, a BMI bound of 24 becomes 60 kg. This keeps the levels of
    // weight and BMI in step, apart from rounding.
    bounds: ({ best }) => bmiBounds.map((bound) => oneDecimal((bound * best) / 22)),
    advice: {
      low: "体重低于标准。先把三餐吃足，再和营养教练商量怎样增重。",
      high: "体重略高于标准。每周减0.5到1公斤，身体最容易接受。",
      bad: "体重明显超过标准。请按营养教练的安排一步一步来，不要节食。",
    },
  },
  {
    code: "BMI",
    name: "BMI",
    value: ({ bmi }) => bmi,
    levels: bmiLevels,
    bounds: () => bmiBounds,
    advice: {
      low: "您的BMI偏低，说明体重相对身高偏轻，请注意增加营养。",
      high: "您的BMI偏高，说明体重相对身高偏重。管住晚餐和零食，先减掉现在体重的5%。",
      bad: "您的BMI已到肥胖范围，建议每年体检，留意血压、血糖和血脂。",
    },
  },
  { code: "BestWeight", name: "标准体重", unit: "kg", value: ({ best }) => best },
];

/** What only the electrodes of a scale tell. */
export const bodyIndicators: Indicator<Composition>[] = [
  {
    code: "BodyFatRate",
    name: "体脂率",
    unit: "%",
    value: ({ fatRate }) => fatRate,
    levels: [...lowToHigh, ["肥胖", "bad"]],
    // A woman at exactly 28% has reached two of the three bounds and so gets the third level, 偏高.
    bounds: ({ isMan }) => (isMan ? [11, 21, 26] : [21, 28, 33]),
    advice: {
      low: "体脂率偏低，可能影响激素和体温。请不要再减，适当多吃坚果和鱼。",
      high: `体脂率偏高。${loseFat}`,
      bad: `体脂率已到肥胖范围。${loseFat}`,
    },
  },
  {
    code: "FatWeight",
    name: "脂肪重量",
    unit: "kg",
    value: ({ fat }) => fat,
    levels: lowToHigh,
    // Parts of the actual weight, the same as the first two bounds of the fat rate, so that both
    // indicators agree except for rounding.
    bounds: ({ weight, isMan }) =>
      isMan ? shares(weight, 0.11, 0.21) : shares(weight, 0.21, 0.28),
    advice: { low: "脂肪重量偏低，请不要再减。", high: `脂肪重量偏高。${loseFat}` },
  },
  {
    code: "SkinFat",
    name: "皮下脂肪率",
    unit: "%",
    value: ({ skinFatRate }) => skinFatRate,
    levels: lowToHigh,
    bounds: ({ isMan }) => (isMan ? [8.6, 16.7] : [18.5, 26.7]),
    advice: { low: "皮下脂肪偏少，请注意保暖和营养。", high: `皮下脂肪偏多。${loseFat}` },
  },
  {
    code: "VisceralFat",
    name: "内脏脂肪",
    unit: "级",
    value: ({ visceralFat }) => visceralFat,
    levels: [
      ["标准", "good"],
      ["超标", "high"],
      ["危险", "bad"],
    ],
    bounds: () => [10, 15],
    advice: {
      high: "内脏脂肪超标。少喝酒和甜饮料，每周运动五天，它往往比皮下脂肪先减下来。",
      bad: "内脏脂肪过高，请尽快体检，并把情况告诉营养教练。",
    },
  },
  {
    code: "WaterRate",
    name: "水分率",
    unit: "%",
    value: ({ waterRate }) => waterRate,
    levels: lowToHigh,
    bounds: ({ isMan }) => (isMan ? [55, 65] : [45, 60]),
    advice: {
      low: "体内水分偏少。每天喝够1500到2000毫升水，少量多次。",
      high: "水分偏高，可能是吃咸了或生理期前的水肿，过几天再看。",
    },
  },
  {
    code: "ProteinRate",
    name: "蛋白质率",
    unit: "%",
    value: ({ proteinRate }) => proteinRate,
    levels: lowToGreat,
    bounds: () => [16, 20],
    advice: { low: `蛋白质偏少。${eatMore}` },
  },
  {
    code: "MuscleWeight",
    name: "肌肉重量",
    unit: "kg",
    value: ({ muscle }) => muscle,
    levels: lowToGreat,
    // Measured against the best weight, not the actual one: being heavier doesn't raise the muscle
    // that is asked for.
    bounds: ({ best, isMan }) => (isMan ? shares(best, 0.74, 0.86) : shares(best, 0.66, 0.78)),
    advice: { low: `肌肉偏少。${eatMore}` },
  },
  {
    code: "SkeletalMuscle",
    name: "骨骼肌重量",
    unit: "kg",
    value: ({ skeletalMuscle }) => skeletalMuscle,
    levels: lowToGreat,
    bounds: ({ best }) => shares(best, 0.35, 0.48),
    hasNoTitle: true,
  },
  {
    code: "LeanWeight",
    name: "去脂体重",
    unit: "kg",
    value: ({ lean }) => lean,
    levels: lowToGreat,
    bounds: ({ best, isMan }) => (isMan ? shares(best, 0.78, 0.9) : shares(best, 0.7, 0.82)),
    advice: { low: `去脂体重偏低。${eatMore}` },
  },
  {
    code: "BoneWeight",
    name: "骨量",
    unit: "kg",
    value: ({ bone }) => bone,
    levels: lowToGreat,
    bounds: ({ isMan }) => (isMan ? [2.5, 3.4] : [1.8, 2.7]),
    advice: { low: "骨量偏低。每天一杯奶，多晒太阳，多走路。" },
  },
  {
    code: "BoneRate",
    name: "骨骼率",
    unit: "%",
    value: ({ boneRate }) => boneRate,
    levels: lowToGreat,
    bounds: () => [3, 5],
    advice: { low: "骨骼占比偏低，请注意补钙和负重运动。" },
  },
  {
    code: "BMR",
    name: "基础代谢",
    unit: "大卡",
    value: ({ metabolism }) => metabolism,
    levels: [
      ["未达标", "high"],
      ["达标", "good"],
    ],
    // The bound drops by 5 for each year over 30: 1640 - 50 = 1590 for a man of 40, and 1340 for a
    // woman of 28. Falling short is the lower level but has the tone "high", which is why the
    // advice stands under that key.
    bounds: ({ isMan, age }) => [(isMan ? 1640 : 1340) - 5 * Math.max(age - 30, 0)],
    advice: { high: `基础代谢未达标。${eatMore}` },
  },
  {
    code: "ObesityDegree",
    name: "肥胖等级",
    unit: "%",
    value: ({ obesity }) => obesity,
    levels: bmiLevels.slice(0, 4),
    // Three bounds need four levels, hence the slice of the BMI levels above.
    bounds: () => [-10, 10, 20],
    advice: {
      low: "体重比标准轻一成以上，请注意营养。",
      high: "体重比标准重一成以上，现在开始调整正是时候。",
      bad: "体重比标准重两成以上，请按营养教练的安排慢慢减。",
    },
  },
  {
    code: "BodyShape",
    name: "体型",
    levels: [
      ["偏瘦型", "low"],
      ["标准型", "good"],
      ["肌肉型", "good"],
      ["隐性肥胖型", "high"],
      ["肥胖型", "bad"],
    ],
    // Fat decides first, BMI second. A woman with 29% fat and a BMI of 22 gets 3, 隐性肥胖型, while
    // with 25% fat and a BMI of 25 she gets 2, 肌肉型. The numbers are indexes into the levels above,
    // so their order has to stay.
    place({ bmi, fatRate, isMan }) {
      if (fatRate >= (isMan ? 21 : 28)) return bmi < 24 ? 3 : 4;
      return bmi < 18.5 ? 0 : bmi < 24 ? 1 : 2;
    },
  },
  {
    code: "BodyAge",
    name: "身体年龄",
    unit: "岁",
    value: ({ bodyAge }) => bodyAge,
    levels: [
      ["年轻", "good"],
      ["偏大", "high"],
    ],
    // A body age equal to the real one still counts as young; at 40, 偏大 begins with 41.
    bounds: ({ age }) => [age + 1],
  },
  {
    code: "BodyScore",
    name: "身体分数",
    unit: "分",
    value: ({ bodyScore }) => bodyScore,
    levels: [
      ["需努力", "bad"],
      ["一般", "high"],
      ["良好", "good"],
      ["优秀", "good"],
    ],
    // Here more is better, so the tones run from bad to good. A score of 80 reaches two bounds and
    // is 良好.
    bounds: () => [60, 80, 90],
    advice: {
      high: "还有提升的空间。先挑一项最想改善的指标，坚持四周再看。",
      bad: "分数偏低。别着急，从规律三餐和每天喝水开始。",
    },
  },
  {
    code: "WeightControl",
    name: "体重控制量",
    unit: "kg",
    // Best weight minus actual weight, so a negative figure is what there is to lose.
    value: ({ weightControl }) => weightControl,
  },
  { code: "FatControl", name: "脂肪控制量", unit: "kg", value: ({ fatControl }) => fatControl },
];
