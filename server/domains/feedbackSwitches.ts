/*
 * Keeps three on/off switches for each member, which can be read, flipped singly or set together.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { MyFeedback } from "@/types/feedback";
import { on } from "../api";
import { each } from "../records";
import { refuse } from "../refusal";

const switches = each((): MyFeedback => ({
  feedBackStatusOfStudy: true,
  feedBackStatusOfWeight: true,
  feedBackStatusOfExtraMeal: false,
}));

/**
 * Both changing handlers go through this map, so a switch missing here could not be changed.
 */
const kinds: Record<string, keyof MyFeedback> = {
  1: "feedBackStatusOfStudy",
  2: "feedBackStatusOfWeight",
  3: "feedBackStatusOfExtraMeal",
};

export const handlers = [
  on($baseUrl.getMyFeedBack).forMember(({ member }) => switches(member)),

  on($baseUrl.turnOnSingleFeedBack).forMember(({ member, data }) => {
    // `hasOwn` keeps inherited names such as "toString" from passing as a kind.
    const kind = Object.hasOwn(kinds, data.typeId) ? kinds[data.typeId] : undefined;
    if (!kind) throw refuse("没有这种反馈");
    switches(member)[kind] = !switches(member)[kind];
  }),

  on($baseUrl.turnOnAllFeedBack).forMember(({ member, data }) => {
    // The status is compared as text: anything but "true" turns all switches off.
    for (const kind of Object.values(kinds)) switches(member)[kind] = data.status === "true";
  }),
];
