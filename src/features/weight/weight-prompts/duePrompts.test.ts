import { expect, test } from "vitest";
import type { VipType } from "@/types/account";
import type { LatestWeighRecord } from "@/types/weightRecord";
import { duePrompts } from "./duePrompts";

const reached = { isReachTarget: true };
const original = { isOriginal: true };
const recovery = { isConfirmRecoverWeight: true };
const yesterday = { isShowYesterdayFeel: true };

test.each<[Partial<LatestWeighRecord>, VipType, boolean, string[], boolean]>([
  [{ ...reached, ...original, ...recovery, ...yesterday }, 4, false, ["target", "original"], false],
  [{ ...reached, ...recovery, ...yesterday }, 4, false, ["target", "recovery"], false],
  [{ ...original, ...yesterday }, 4, true, [], true],
  [yesterday, 3, true, ["yesterday"], false],
  [yesterday, 1, false, [], false],
  [yesterday, 5, false, [], false],
])(
  "%j of a user of type %d (asked before: %s) calls for %j",
  (flags, userType, wasAskedBefore, prompts, isConfirmed) => {
    const none = { isReachTarget: false, isOriginal: false, isConfirmRecoverWeight: false };
    const record = { ...none, isShowYesterdayFeel: false, ...flags } as LatestWeighRecord;
    const asked = { userType, wasAskedBefore, wasCelebrated: false };
    expect(duePrompts(record, asked)).toEqual({ prompts, isConfirmed });
  },
);
