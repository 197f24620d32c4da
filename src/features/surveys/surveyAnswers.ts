import type { QuestionType, SurveyAnswerItem, SurveyOption, SurveyQuestion } from "@/types/survey";

/** The answers stand in the questions themselves, so that they outlive every move. */

export const typeLabels: Record<string, string | undefined> = {
  single: "单选",
  multi: "多选",
  number: "选择",
  shortText: "填空",
  longText: "填空",
  bodyShape: "上传体型照",
} satisfies Record<QuestionType, string>;

export function chooseOption({ type, items }: SurveyQuestion, chosen: SurveyOption) {
  if (type === "multi") chosen.isSelect = !chosen.isSelect;
  else for (const option of items ?? []) option.isSelect = option === chosen;
}

/** Kept as a text: the number 0 stands for no answer. */
export function writeAnswer(question: SurveyQuestion, answer: string | number) {
  question.answeredValue = String(answer);
}

/** What the user types to an option. */
export function writeOther(option: SurveyOption, text: string) {
  option.otherValue = text;
}

/** The front and the side photo; empty texts stand for those that are missing. */
export const photosOf = ({ photos, answeredValue }: SurveyQuestion): string[] =>
  photos ?? [...String(answeredValue ?? "").split(","), ""].slice(0, 2);

export function addPhoto(question: SurveyQuestion, place: number, url: string) {
  question.photos = photosOf(question).map((photo, slot) => (slot === place ? url : photo));
  if (question.photos.every(Boolean)) question.answeredValue = question.photos.join(",");
}

/** Where the ruler of a number question starts, which is its answer until it moves. */
export function startNumber(question: SurveyQuestion): number {
  const { answeredValue, defaultValue, min, max } = question;
  const [low, high] = [min ?? 0, max ?? 0];
  const isInRange = defaultValue != null && defaultValue >= low && defaultValue <= high;
  const first = isInRange ? defaultValue : low;
  const isZeroChosen = answeredValue === "0" && low <= 0;
  const start = isZeroChosen ? 0 : Number(answeredValue) || first;
  writeAnswer(question, start);
  return start;
}

export function isAnswered(question: SurveyQuestion): boolean {
  const { type, items, answeredValue, min, max } = question;
  switch (type) {
    case "single":
    case "multi":
      return items?.some(({ isSelect }) => isSelect) ?? false;
    case "number":
      return Number(answeredValue) >= (min ?? 0) && Number(answeredValue) <= (max ?? 0);
    case "shortText":
    case "longText":
      return Boolean(answeredValue);
    case "bodyShape":
      return photosOf(question).every(Boolean);
    default:
      return false;
  }
}

/**
 * Whole per cent of a survey that is shown after `left` of its questions have been left: the first
 * half of them fills three quarters.
 */
export function progressOf(left: number, total: number): number {
  if (total <= 0) return 0;
  const place = left + 1;
  const half = Math.floor(total / 2);
  return Math.floor(
    place <= half ? (place / half) * 75 : 75 + ((place - half) / (total - half)) * 25,
  );
}

const choice = ({ id, hasCustomeValue, otherValue }: SurveyOption) => ({
  questionItemId: id,
  ...(hasCustomeValue && { answeredValue: otherValue ?? "" }),
});

/** What is sent. Questions of a type that the app doesn't know are left out. */
export const answerList = (questions: SurveyQuestion[]): SurveyAnswerItem[] =>
  questions
    .filter(({ type }) => typeLabels[type])
    .map(({ id, type, items, answeredValue }) => {
      const isChoice = type === "single" || type === "multi";
      const chosen = (items ?? []).filter(({ isSelect }) => isSelect);
      return isChoice
        ? { itemId: id, optionItem: (type === "single" ? chosen.slice(-1) : chosen).map(choice) }
        : { itemId: id, answeredValue: String(answeredValue ?? ""), optionItem: [] };
    });
