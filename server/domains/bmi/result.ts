/*
 * Turns sex, height and weight into the figures of a BMI record. The shared BMI function gives the
 * value and its class; target BMIs are then turned back into kilograms for this height and
 * compared with the weight. Nothing is stored here, and the id and case list are left to the
 * caller.
 */
import type { BmiInput, BmiRecord } from "@/types/bmi";
import { bodyMassIndex } from "../bodyMassIndex";

/** The BMI of the best weight, and that of a slim figure by sex. */
const BEST = 22;
const SLIM = [20, 21];
const NORMAL = [18.5, 23.9];

const dangers = [
  "高血压",
  "血脂异常",
  "脂肪肝",
  "2型糖尿病",
  "膝关节磨损",
  "睡眠呼吸暂停",
  "冠心病",
  "胆结石",
  "高尿酸血症",
  "月经不调",
];

/** From underweight to severe obesity. */
const risks = [
  ["营养不良", "贫血", "骨质疏松", "免疫力下降"],
  [],
  dangers.slice(0, 5),
  dangers.slice(0, 8),
  dangers,
];

const oneDecimal = (value: number) => Number(value.toFixed(1));

export function bmiResult({
  sex,
  height,
  weight,
}: Pick<BmiInput, "sex" | "height" | "weight">): Omit<BmiRecord, "recordId" | "caseList"> {
  const { value, status, label } = bodyMassIndex(weight, height);
  const weightAt = (bmi: number) => oneDecimal(bmi * (height / 100) ** 2);
  // Sex is the index into SLIM: 0 gives 20, 1 gives 21.
  const delicateBMI = SLIM[sex] ?? BEST;
  const best = weightAt(BEST);
  const slim = weightAt(delicateBMI);
  // In jin, two to the kilogram, and 0 once the target is reached. For 70 kg at 160 cm, best is 22
  // × 2.56 = 56.3 kg, which leaves 27.4 jin.
  const jinAbove = (target: number) => oneDecimal(2 * Math.max(0, weight - target));
  const isRemindTooThin = status === 0;
  return {
    bmi: value,
    bodyState: label,
    standardWeight: best,
    toStandardWeight: jinAbove(best),
    toDelicateWeight: jinAbove(slim),
    standardBMI: BEST,
    delicateBMI,
    isOverStandard: weight > best,
    isOverDelicate: weight > slim,
    riskList: risks[status] ?? [],
    normalWeightRange: NORMAL.map(weightAt).join("~") + "kg",
    isRemindTooThin,
    contentOfRemindTooThin: isRemindTooThin
      ? "您的体重偏轻，不需要再减重。请吃够三餐，适当多吃肉、蛋、奶和主食，再配合力量练习；如果体重最近无故下降，请尽快就医。"
      : "",
  };
}
