import type { BmiRecord } from "@/types/bmi";

/** What to lose weight for. */
const BEST = 0;
const SLIM = 1;
const NONE = -1;

/** Those that the weight is above. */
export const targetsOf = ({ isOverStandard, isOverDelicate }: BmiRecord) => [
  ...(isOverStandard ? [{ type: BEST, name: "最佳体重" }] : []),
  ...(isOverDelicate ? [{ type: SLIM, name: "精致身材" }] : []),
];

export const firstTarget = (record: BmiRecord): number => targetsOf(record)[0]?.type ?? NONE;

const advice: Record<number, string> = {
  [BEST]: "建议您通过科学饮食，多吃蔬菜，少吃主食，同时均衡营养，坚持锻炼身体，身材会更好。",
  [SLIM]:
    "你的体重在正常的范围，保持均衡营养膳食，坚持锻炼身体，若你想让身材更精致，可以咨询教练哦！",
};

/** Without a target it speaks of the slim figure. */
export function targetOf(record: BmiRecord, type: number) {
  const { standardBMI, toStandardWeight, delicateBMI, toDelicateWeight } = record;
  return type === BEST
    ? { word: "标准", bmi: standardBMI, toLose: toStandardWeight, advice: advice[type] }
    : { word: "精致", bmi: delicateBMI, toLose: toDelicateWeight, advice: advice[type] };
}
