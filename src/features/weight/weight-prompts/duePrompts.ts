import type { VipType } from "@/types/account";
import type { LatestWeighRecord } from "@/types/weightRecord";

/** In the order in which they come up. */
const order = ["target", "recovery", "original", "yesterday"] as const;
export type PromptName = (typeof order)[number];

interface Asked {
  userType: VipType;
  /** An earlier weigh-in was shown with the question for the initial weight. */
  wasAskedBefore: boolean;
  /** This weigh-in's reached target was shown already. */
  wasCelebrated: boolean;
}

/** What the latest weigh-in calls for; the first prompt shows until it is closed. */
export function duePrompts(
  record: LatestWeighRecord,
  { userType, wasAskedBefore, wasCelebrated }: Asked,
): { prompts: PromptName[]; isConfirmed: boolean } {
  const isConfirmed = record.isOriginal && wasAskedBefore;
  const hasYesterday = record.isShowYesterdayFeel && userType !== 1 && userType !== 5;
  const other: PromptName | false = record.isOriginal
    ? !isConfirmed && "original"
    : record.isConfirmRecoverWeight
      ? "recovery"
      : hasYesterday && "yesterday";
  const hasReached = record.isReachTarget && !wasCelebrated;
  return {
    prompts: order.filter((name) => name === other || (name === "target" && hasReached)),
    isConfirmed,
  };
}
