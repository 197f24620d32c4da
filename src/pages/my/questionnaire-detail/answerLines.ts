import type { AnsweredDetail, AnsweredOption, AnsweredQuestion } from "@/types/survey";

/** A question of the answer sheet: texts, or the addresses of photos. */
export interface AnswerLines {
  id: string;
  name: string;
  isPhotos: boolean;
  lines: string[];
}

const textOf = ({ name, hasCustomeValue, answeredValue }: AnsweredOption) =>
  hasCustomeValue && answeredValue ? `${name}:${answeredValue}` : name;

const photosIn = (joined: string) => joined.split(",").filter(Boolean);

function linesOf({ type, items, answeredValue }: AnsweredQuestion): string[] {
  const chosen = (items ?? []).filter(({ isChoice }) => isChoice).map(textOf);
  switch (type) {
    case "single":
      return chosen.slice(0, 1);
    case "multi":
      return chosen;
    case "number":
    case "shortText":
    case "longText":
      return [String(answeredValue ?? "")];
    case "bodyShape":
      return photosIn(String(answeredValue ?? ""));
    default:
      return [];
  }
}

/** Of answers to a shared survey. */
export const sheetOfResult = (questions: AnsweredQuestion[] | null): AnswerLines[] =>
  (questions ?? []).map((question) => ({
    id: question.questionId,
    name: question.name,
    isPhotos: question.type === "bodyShape",
    lines: linesOf(question),
  }));

const known = ["single", "multi", "number", "shortText", "longText", "bodyShape"];

/** Of what the user has handed in. */
export const sheetOfDetail = (questions: AnsweredDetail[] | null): AnswerLines[] =>
  (questions ?? []).map(({ questionId, name, type, choiceContent }) => ({
    id: questionId,
    name,
    isPhotos: type === "bodyShape",
    lines: known.includes(type) ? (choiceContent ?? []) : [],
  }));
