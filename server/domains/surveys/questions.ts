/*
 * Builds unanswered survey questions: choices with options, typed ones and numbers. Answers refer
 * to options by the ids made here, so the order of the labels is part of the data. Questions
 * without options have items null, which readers use to tell them apart.
 */
import type { SurveyQuestion } from "@/types/survey";

/**
 * Question 1 with 女 and 男 gets the ids 1-1 and 1-2 and the letters A and B. An eighth option would
 * get an empty letter. A label that starts with 其他 makes its option ask for a text.
 */
export const choice = (
  type: "single" | "multi",
  id: string,
  name: string,
  ...options: string[]
): SurveyQuestion => ({
  id,
  name,
  type,
  answeredValue: null,
  items: options.map((option, place) => ({
    id: `${id}-${place + 1}`,
    name: option,
    num: "ABCDEFG".charAt(place),
    isSelect: false,
    hasCustomeValue: option.startsWith("其他"),
    otherValue: null,
  })),
});

export const typed = (
  type: "shortText" | "longText" | "bodyShape",
  id: string,
  name: string,
): SurveyQuestion => ({ id, name, type, answeredValue: null, items: null });

/**
 * The triple runs from low to high: [30, 60, 200] allows 30 to 200 with 60 as default.
 */
export const number = (
  id: string,
  name: string,
  unitName: string,
  [min, defaultValue, max]: [number, number, number],
): SurveyQuestion => ({
  ...{ id, name, unitName, min, max, defaultValue },
  type: "number",
  answeredValue: null,
  items: null,
});
