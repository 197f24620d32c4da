/*
 * Judges a weigh-in by the indicators and shapes the outcome into a health report or the analysis
 * of a single figure. Both go through judgedOf, which applies as many indicators as the weigh-in
 * and the member's data allow. The report sorts the judged rows into lists, while the analysis
 * picks one row by its code and spells out all its levels.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { AnalysisDetail, HealthReport, ReportIndicator } from "@/types/healthReport";
import { on } from "../../api";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { ownWeighIn, type WeighIn, weighIns } from "../weight";
import { buildOf, compositionOf } from "./composition";
import { bodyIndicators, buildIndicators, type Indicator } from "./indicators";

const colours = { low: "#2f8fe0", good: "#00a96a", high: "#e08600", bad: "#e5484d" };

/** An indicator with the value and the level that a weigh-in gives it. */
function judge<Figures>(indicator: Indicator<Figures>, figures: Figures) {
  const value = indicator.value?.(figures);
  const bounds = indicator.bounds?.(figures) ?? [];
  // The number of bounds reached is the index of the level. A fat rate of 28 against 21, 28 and 33
  // reaches two, so it gets levels[2]. An indicator that has its own place, such as the body
  // shape, skips the count.
  const place =
    indicator.place?.(figures) ?? bounds.filter((bound) => Number(value) >= bound).length;
  return { indicator, value, bounds, place, level: indicator.levels?.[place] };
}
type Judged = ReturnType<typeof judgedOf>[number];

/** All that can be said of a weigh-in. */
function judgedOf(member: Member, weighIn: WeighIn) {
  // Without a height both are undefined and the result is empty. A typed weight with a known
  // height gets the build indicators only.
  const build = buildOf(member, weighIn);
  const composition = compositionOf(member, weighIn);
  return [
    ...(build ? buildIndicators.map((indicator) => judge(indicator, build)) : []),
    ...(composition ? bodyIndicators.map((indicator) => judge(indicator, composition)) : []),
  ];
}

/**
 * Indicators without levels, such as the best weight, leave out the judgement and its colour.
 */
const rowOf = ({ indicator: { code, name, unit }, value, level }: Judged): ReportIndicator => ({
  ...{ code, name, unit, value },
  ...(level && { valueStr: level[0], bgColor: colours[level[1]] }),
});

/**
 * A full composition fills the worried and at-ease lists and leaves weightReportList empty.
 * Otherwise it is the other way round: the build rows if the height is known, or else the bare
 * weight. Without a weigh-in, all three lists are empty and the figures are 0.
 */
function reportOf(member: Member, weighIn: WeighIn | undefined): HealthReport {
  const composition = weighIn && compositionOf(member, weighIn);
  const build = weighIn && buildOf(member, weighIn);
  const judged = weighIn ? judgedOf(member, weighIn) : [];
  // A figure that isn't judged counts as fine, so the weight and fat control amounts land in the
  // at-ease list.
  const isFine = ({ level }: Judged) => !level || level[1] === "good";
  const weightAlone = { code: "BodyWeight", name: "体重", unit: "kg", value: weighIn?.weight };
  return {
    userNickName: member.nickName,
    userImagePath: member.imagePath,
    bodyWeight: weighIn?.weight ?? 0,
    bodyAge: composition?.bodyAge ?? 0,
    deFatBodyWeight: composition?.lean ?? 0,
    bodyScore: composition?.bodyScore ?? 0,
    bestBodyWeight: build?.best ?? 0,
    bmr: composition?.metabolism ?? 0,
    bmi: build?.bmi ?? 0,
    bestBMI: build ? 22 : 0,
    feelWorriedAboutWeightReportList: composition
      ? judged.filter((row) => !isFine(row)).map(rowOf)
      : [],
    beAtEaseWeightReportList: composition ? judged.filter(isFine).map(rowOf) : [],
    weightReportList: !weighIn || composition ? [] : build ? judged.map(rowOf) : [weightAlone],
  };
}

function detailOf({ indicator, place, bounds, level }: Judged): AnalysisDetail | null {
  const { code, name, unit, levels, advice } = indicator;
  // Nothing to analyse where there are no levels.
  if (!levels || !level) return null;
  const [standardStr, tone] = level;
  return {
    code,
    richText: name === "体型" ? "身体体型" : name,
    standardStr,
    bgColor: colours[tone],
    unit,
    level: place,
    selectDesc: advice?.[tone] ?? `${name}${standardStr}，继续保持现在的饮食和作息就好。`,
    bodyConditionStandardVoList: levels.map(([levelName, levelTone], index) => ({
      level: index,
      name: levelName,
      maxValue: bounds[index] ?? null,
      bgColor: colours[levelTone],
    })),
  };
}

export const handlers = [
  /** One person's figures: whatever the endpoint table says, only the owner gets them. */
  on($baseUrl.selectHealthReport).forMember(({ member, data }) => {
    // Without an id the newest weigh-in is meant, and a member who has none still gets a report of
    // zeros. An id that isn't among the member's own is refused instead.
    const weighIn = data.weightId ? ownWeighIn(member, data.weightId) : weighIns(member).at(-1);
    if (data.weightId && !weighIn) throw refuse("没有这份报告");
    return reportOf(member, weighIn);
  }),

  on($baseUrl.getBodyAnalysisTitle).forMember(() =>
    [...buildIndicators, ...bodyIndicators]
      .filter(({ hasNoTitle }) => !hasNoTitle)
      .map(({ code, name }) => ({ code, name })),
  ),

  on($baseUrl.getBodyAnalysisDetail).forMember(({ member, data }) => {
    // The analysis is about the newest weigh-in, whichever report was opened before. It is null if
    // that weigh-in doesn't yield the wanted code, as with the fat rate of a typed weight.
    const latest = weighIns(member).at(-1);
    const judged = latest && judgedOf(member, latest);
    const wanted = judged?.find(({ indicator }) => indicator.code === data.code);
    return wanted ? detailOf(wanted) : null;
  }),
];
