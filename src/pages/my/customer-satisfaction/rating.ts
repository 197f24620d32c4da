import type { SatisfactionAnswer, SurveyOption, SurveyQuestion } from "@/types/survey";

/** Colours the buttons alone: nobody has to answer. */
export function canNext({ type, items, answeredValue }: SurveyQuestion): boolean {
  if (type === "single") return (items ?? []).some(({ isSelect }) => isSelect);
  return type === "longText" && Boolean(answeredValue);
}

export function selectOption({ items }: SurveyQuestion, chosen: SurveyOption) {
  for (const option of items ?? []) option.isSelect = option === chosen;
}

/** What is sent, of every question. */
export const ratingOf = (questions: SurveyQuestion[]): SatisfactionAnswer[] =>
  questions.map(({ id: itemId, type, items, answeredValue }) => {
    if (type === "longText") {
      return { itemId, answeredValue: String(answeredValue ?? ""), optionItem: [] };
    }
    if (type !== "single") return { itemId };
    const chosen = items?.find(({ isSelect }) => isSelect);
    return {
      itemId,
      answeredValue: "",
      ...(chosen && { optionItem: [{ questionItemId: chosen.id, answeredValue: "" }] }),
    };
  });
