/*
 * Holds the answers handed in to surveys, in one list for all members, and finds the person behind
 * an answer. The list starts out with made answers: a seed number picks options, numbers and
 * texts, so the same survey and seed give the same answers each time. It must stay newest first,
 * which the sort here sets up and the handler that adds to its front keeps.
 */
import dayjs, { type Dayjs } from "dayjs";
import type { SurveyAnswerItem, SurveyQuestion } from "@/types/survey";
import { timeText } from "../../history";
import { shared } from "../../records";
import { findMember } from "../members";
import { surveys, type StoredSurvey } from "./seeds";

export interface StoredResult {
  id: string;
  surveyId: string;
  userId: string;
  /** Who shared the survey; empty for one that nobody did. */
  sharerId: string;
  items: SurveyAnswerItem[];
  createTime: string;
}

interface Person {
  nickName: string;
  imagePath: string;
  sex: number;
  birthday: string;
}

/** They have answered a shared survey and left again. */
const prospects = "一颗柚子 Leo 阿May 晨跑的鹿 小满妈妈 大鹏 橘子汽水 老周 听雨"
  .split(" ")
  .map((nickName, place): Person & { id: string } => ({
    id: `prospect-${place + 1}`,
    nickName,
    imagePath: `/up/duvize/Image/head-${place % 2 ? "man" : "woman"}-prospect-${place}.png`,
    sex: place % 2,
    birthday: `${1980 + 2 * place}-06-15`,
  }));

/**
 * Members are searched first, then the prospects, who are known only here under ids such as
 * prospect-1. An id found in neither gives undefined, and callers have to allow for that.
 */
export const answererOf = (userId: string): Person | undefined =>
  findMember(({ id }) => id === userId) ?? prospects.find(({ id }) => id === userId);

const words = ["晚上总想吃点甜的", "吃饭太快", "早餐常常来不及吃", "周末容易放开吃"];
const photos = "/up/duvize/Image/body-picture-front.png,/up/duvize/Image/body-picture-side.png";

function answerTo(question: SurveyQuestion, seed: number): SurveyAnswerItem {
  const { id, type, items, min, max, defaultValue } = question;
  const options = items ?? [];
  if (type === "single" || type === "multi") {
    // A single question takes one place, so seed 4 with three options picks the second. A multi
    // question takes every other one, so seed 0 with five options picks the first, third and
    // fifth.
    const chosen = options.filter((_, place) =>
      type === "single" ? place === seed % options.length : (place + seed) % 2 === 0,
    );
    // The spread adds a text just to options that want one; seeds divisible by 3 leave it empty.
    const optionItem = chosen.map((option) => ({
      questionItemId: option.id,
      ...(option.hasCustomeValue && { answeredValue: seed % 3 ? "朋友推荐的办法" : "" }),
    }));
    return { itemId: id, optionItem };
  }
  // Shifts the default by -4 to 18 and holds the result within min and max. With a default of 60,
  // seed 0 gives 56 and seed 3 gives 77.
  const value = Math.min(max ?? 0, Math.max(min ?? 0, (defaultValue ?? 0) + ((7 * seed) % 23) - 4));
  const text = type === "bodyShape" ? photos : (words[seed % words.length] ?? "");
  return { itemId: id, answeredValue: type === "number" ? String(value) : text, optionItem: [] };
}

const seeded = (
  id: string,
  survey: StoredSurvey | undefined,
  seed: number,
  at: Dayjs,
  people: Pick<StoredResult, "userId" | "sharerId">,
): StoredResult => ({
  id,
  surveyId: survey?.id ?? "",
  ...people,
  items: (survey?.items ?? []).map((question) => answerTo(question, seed)),
  createTime: timeText(at),
});

/** The newest first. For whoever answered, and for who shared the survey. */
export const surveyResults = shared((): StoredResult[] => {
  // Taken by position: a survey put before these two would move the made answers to other surveys.
  const [special, plain] = surveys();
  const toSales = prospects.map(({ id }, place) =>
    seeded(`answer-${place + 1}`, special, place, dayjs().subtract(3 + 20 * place, "hour"), {
      userId: id,
      sharerId: "1007",
    }),
  );
  const others = ["1007", "1007", "1010"].map((sharerId, place) =>
    seeded(`answer-plain-${place + 1}`, plain, place + 1, dayjs().subtract(place + 2, "day"), {
      userId: `prospect-${place + 5}`,
      sharerId,
    }),
  );
  // These belong to 1004 and have no sharer, so they do not show up among a consultant's results.
  // The first lies 80 days back, the twelfth 3.
  const followed = surveys()
    .filter(({ code }) => code === "FollowUp")
    .map((survey, place) =>
      seeded(`answer-${survey.id}`, survey, place, dayjs().subtract(80 - 7 * place, "day"), {
        userId: "1004",
        sharerId: "",
      }),
    );
  // Merges the three lists by the text of their times; withLastAnswers takes the first match as
  // the latest.
  return [...toSales, ...others, ...followed].sort((a, b) =>
    b.createTime.localeCompare(a.createTime),
  );
});
