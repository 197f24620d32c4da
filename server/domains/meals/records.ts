/*
 * Creates the records of days, meals, snacks and added texts, each with a fresh random id, and
 * fixes the text formats of dates and times. New records begin unscored, with their lists present,
 * so other modules can push to them without checking.
 */
import { randomUUID } from "node:crypto";
import dayjs, { type Dayjs } from "dayjs";
import type {
  AddedText,
  ExtraMeal,
  MealReply,
  MenuPlan,
  PlannedFood,
  PlanMeal,
  ScoreGroup,
} from "@/types/mealPlan";

/**
 * The order matters: scores, progress and sample days find a meal by its place, so 0 must stay
 * breakfast and 2 supper.
 */
export const mealNames = ["早餐", "午餐", "晚餐"];

/** Its lists are there, if only empty. */
export interface MealRecord extends PlanMeal {
  itemsV2: PlannedFood[];
  clockInPathList: string[];
  addDesc: AddedText[];
  mealScoreList: ScoreGroup[];
  replyList: MealReply[];
}

export interface DayRecord extends MenuPlan {
  itemsV2: MealRecord[];
  eatMoreList: ExtraMeal[];
}

export const dateOf = (day: Dayjs) => day.format("YYYY-MM-DD");
export const timeOf = (moment = dayjs()) => moment.format("YYYY-MM-DD HH:mm:ss");

/**
 * A meal of exactly three foods carries the day's oil and salt limit; one of four has null. The
 * foods list is kept as given, not copied.
 */
const openMeal = (name: string, foods: PlannedFood[]): MealRecord => ({
  id: randomUUID(),
  name,
  clockInStatus: 0,
  scoreStatus: 0,
  itemsV2: foods,
  fatDish: foods.length === 3 ? { nutrition: "全天用油不超过25克，盐不超过5克" } : null,
  clockInPathList: [],
  clockInDesc: "",
  addDesc: [],
  mealScoreList: [],
  replyList: [],
  secondClockInStatus: 0,
});

export const openDay = (menu: PlannedFood[][]): DayRecord => ({
  id: randomUUID(),
  itemsV2: mealNames.map((name, place) => openMeal(name, menu[place] ?? [])),
  eatMoreList: [],
});

/**
 * The default time is taken anew at each call; sample days pass a past one.
 */
export const extraMeal = (
  eatMoreContent: string,
  mediaList: string[],
  createTime = timeOf(),
): ExtraMeal => ({
  id: randomUUID(),
  eatMoreContent,
  mediaList,
  createTime,
  replyContent: "",
  scoreTime: "",
  scoreStatus: 0,
});

export const addedText = (content: string, createTime = timeOf()): AddedText => ({
  id: randomUUID(),
  content,
  createTime,
});
