/*
 * Answers what a member sees after stepping on the scale: the newest weigh-in, its change against
 * the one before, and which questions about goals are still open. The two confirming handlers
 * change the shared weight goals, and the next latestRecord reads them. Asking for the record can
 * also write, as reachesTarget notes which weigh-in first met the target.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { LatestWeighRecord } from "@/types/weightRecord";
import { on } from "../../api";
import { refuse } from "../../refusal";
import { bmiTables } from "../bodyMassIndex";
import type { Member } from "../members";
import {
  ownWeighIn,
  type WeighIn,
  weightChange,
  weightFrom,
  weightGoals,
  weighIns,
} from "../weight";
import { hasSummedUpYesterday } from "../yesterday";
import { buildOf, compositionOf } from "./composition";

const oneDecimal = (value: number) => Math.round(value * 10) / 10;

/** True for the first weigh-in at each target, while it is the newest: an answer may get lost. */
function reachesTarget(member: Member, { id, weight }: WeighIn): boolean {
  const goals = weightGoals(member);
  const { original, target } = goals;
  // The original weight tells the direction: from 70 to 60 means at most 60, from 45 to 50 at
  // least 50.
  const isThere = original > target ? weight <= target : weight >= target;
  if (!target || !isThere) return false;
  // With a target of 60, a weigh-in of 59.8 is noted, and asking again still gives true. A later
  // one of 59.5 gives false, because the noted id stays until the target changes.
  if (goals.reached.target !== target) goals.reached = { target, weighInId: id };
  return goals.reached.weighInId === id;
}

/**
 * Null means there is no earlier weigh-in; 0 means the weight is unchanged.
 */
function commentOn(change: number | null): string {
  if (change === null) return "这是您的第一次称重，从今天开始，一起慢慢变轻！";
  if (change > 0) return "体重有小波动很正常，看看昨天的盐和睡眠，明天继续加油！";
  return change < 0 ? "又轻了一点，继续保持！" : "体重稳稳的，说明方法对了，继续坚持！";
}

const neverWeighed = {
  id: "",
  bodyWeight: 0,
  diffWeight: 0,
  totalDiffWeight: 0,
  bfr: 0,
  diffFatWeight: 0,
  bmi: 0,
  bimList: [],
  desc: "",
  tippedType: "Manual",
  isFirst: true,
  isReachTarget: false,
  isOriginal: false,
  isConfirmRecoverWeight: false,
  isShowYesterdayFeel: false,
} as const;

function latestRecord(member: Member): LatestWeighRecord {
  const [before, latest] = [weighIns(member).at(-2), weighIns(member).at(-1)];
  const goals = weightGoals(member);
  const common = {
    userNickName: member.nickName,
    userImagePath: member.imagePath,
    originalWeight: goals.original,
    targetWeight: goals.target,
  };
  // The as const above makes its bimList a readonly tuple, so a fresh array takes its place.
  if (!latest) return { ...common, ...neverWeighed, bimList: [] };

  const composition = compositionOf(member, latest);
  // Undefined if the weigh-in before was typed or is missing. The fat change is then reported as
  // 0.
  const fatBefore = before && compositionOf(member, before)?.fat;
  const diffWeight = before ? oneDecimal(latest.weight - before.weight) : null;
  return {
    ...common,
    id: latest.id,
    bodyWeight: latest.weight,
    diffWeight,
    totalDiffWeight: weightChange(member),
    bfr: composition?.fatRate ?? 0,
    diffFatWeight: composition && fatBefore ? oneDecimal(composition.fat - fatBefore) : 0,
    bmi: buildOf(member, latest)?.bmi ?? 0,
    bimList: bmiTables,
    desc: commentOn(diffWeight),
    tippedType: latest.isFromScale ? "Scale" : "Manual",
    isFirst: !before,
    isReachTarget: reachesTarget(member, latest),
    isOriginal: !goals.isOriginalConfirmed,
    isConfirmRecoverWeight: goals.isRecovering,
    isShowYesterdayFeel: member.vipType === 4 && !hasSummedUpYesterday(member),
  };
}

export const handlers = [
  on($baseUrl.selectCompleteJump).forMember(({ member }) => latestRecord(member)),

  on($baseUrl.confirmOriginalWeight).forMember(({ member, data }) => {
    const weighIn = ownWeighIn(member, data.weightId);
    if (!weighIn) throw refuse("没有这次称重记录");
    // Assigned in place, so the target and the note of its being reached stay as they are.
    Object.assign(weightGoals(member), { original: weighIn.weight, isOriginalConfirmed: true });
  }),

  on($baseUrl.confirmRecoveryWeight).forMember(({ member, data }) => {
    // A refused weight throws before anything is assigned, so the member goes on recovering.
    Object.assign(weightGoals(member), { original: weightFrom(data.weight), isRecovering: false });
  }),
];
