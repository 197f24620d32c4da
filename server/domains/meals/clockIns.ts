/*
 * Takes what a member reports about her food: meals, extras, later notes, how a meal felt, and
 * replies to comments. The handlers find the day or meal among her own through dayToRecord or
 * mealOf, which refuse what doesn't exist, and change that record in place. A first clock-in and
 * an extra also set off a delayed judgement with a chat message.
 */
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../../api";
import { later } from "../../later";
import { refuse } from "../../refusal";
import { dietitianWrites } from "../chat/dietitian";
import { hasDietitian, type Member } from "../members";
import { dayToRecord, mealOf } from "./days";
import {
  addedText,
  dateOf,
  extraMeal as newExtraMeal,
  type MealRecord,
  mealNames,
} from "./records";
import { answerExtra, score } from "./scores";

/** A day by its type, as a number or a text; today without one. */
const dayOfType = (type: number | string | undefined) =>
  dateOf(dayjs().add(type === undefined || type === "" ? 0 : Number(type) - 1, "day"));

/** She judges what was eaten, and says so in the chat. For a graduate she does so after a renewal. */
function showDietitian(member: Member, text: string, judge: () => void) {
  if (!hasDietitian(member) || member.vipType === 5) return;
  // The request is answered without waiting. The judgement comes before the message, so the score
  // is there when she reads of it.
  later(2000, () => {
    judge();
    dietitianWrites(member, text);
  });
}

/**
 * Refuses text made only of spaces, but returns the rest untrimmed.
 */
const requireText = (text: string | undefined, message: string) => {
  if (!text?.trim()) throw refuse(message);
  return text;
};

type Eaten = Pick<MealRecord, "clockInDesc" | "clockInPathList">;
/**
 * The order of the pictures counts: the same ones rearranged make a different meal.
 */
const isSame = (meal: Eaten, other: Eaten) =>
  meal.clockInDesc === other.clockInDesc &&
  meal.clockInPathList.join() === other.clockInPathList.join();

export const handlers = [
  on($baseUrl.menuClockIn).forMember(({ member, data }) => {
    const place = mealNames.indexOf(data.name);
    const clockInDesc = requireText(data.clockInDesc, "请填写食物描述");
    // A chosen date wins over the type. Type 1 or none is today, 0 is yesterday, and 2 is
    // tomorrow, which dayToRecord refuses.
    const day = dayToRecord(member, data.selectDate || dayOfType(data.dateType));
    // An unknown name has place -1, which finds no meal and is refused next.
    const meal = day.itemsV2[place];
    if (!meal) throw refuse("餐次不正确");
    // Who has lost the answer on the way sends the same meal again, maybe after its score.
    if (isSame(meal, data)) return;
    if (meal.scoreStatus) throw refuse(`${meal.name}已经点评过了`);
    if (data.clockInPathList.length === 0) throw refuse("请至少上传1张照片！");

    // Read before the status changes. A correction sent before the score replaces text and
    // pictures but doesn't queue a second judgement, and the pending one sees the corrected meal.
    const isFirst = meal.clockInStatus === 0;
    const { clockInPathList } = data;
    Object.assign(meal, { clockInStatus: 1, clockInDesc, clockInPathList });
    if (!isFirst) return;
    showDietitian(member, `你的${meal.name}我看过啦，点评在餐单里～`, () =>
      score(day, meal, place),
    );
  }),

  on($baseUrl.extraMeal).forMember(({ member, data }) => {
    const content = requireText(data.eatMoreContent, "加餐描述不能空填");
    // -1 says that the date comes in a field of its own; if that is missing, dayToRecord refuses
    // the request.
    const isDated = Number(data.eatMoreTime) === -1;
    const date = isDated ? (data.eatMoreSpecifyTime ?? "") : dayOfType(data.eatMoreTime);
    // The object put into the day is the one answerExtra later receives, so the answer shows up in
    // the record.
    const extra = newExtraMeal(content, data.mediaList);
    dayToRecord(member, date).eatMoreList.push(extra);
    showDietitian(member, `看到你的加餐了：${content}`, () =>
      answerExtra(extra, "加餐控制在150千卡以内，吃得很聪明。"),
    );
  }),

  on($baseUrl.AdditionalDescription).forMember(({ member, data }) => {
    const text = addedText(requireText(data.clockInDesc, "请填写追加描述"));
    mealOf(member, data.menuPlanId, data.mealId).addDesc.push(text);
  }),

  on($baseUrl.deleteMealDescription).forMember(({ member, data }) => {
    const meal = mealOf(member, data.menuPlanId, data.mealId);
    const place = meal.addDesc.findIndex(({ id }) => id === data.descId);
    if (place < 0) throw refuse("追加描述不存在");
    meal.addDesc.splice(place, 1);
  }),

  on($baseUrl.mealClockInAdditionalDesc).forMember(({ member, data }) => {
    const { id, mealId, clockInDesc, ...feelings } = data;
    const meal: MealRecord = mealOf(member, id, mealId);
    const { happiness, fullFeel, salinity, oil, mealIntake } = feelings;
    // Only these five fields are copied, so anything else in the request stays out of the meal.
    Object.assign(meal, { happiness, fullFeel, salinity, oil, mealIntake });
    meal.secondClockInStatus = 1;
    meal.secondClockInTime = dayjs().format("YYYY-MM-DD HH:mm:ss");
    // Here the text is optional, and it goes before the other notes; AdditionalDescription
    // requires one and puts it last.
    if (clockInDesc.trim()) meal.addDesc.unshift(addedText(clockInDesc));
  }),

  on($baseUrl.replyComment).forMember(({ member, data }) => {
    const content = requireText(data.content, "请输入回复内容");
    const { objectId, objectItemId, objectItemName, objectType } = data;
    const meal = mealOf(member, objectId, objectItemId);
    // The comment answered must belong to this very meal.
    if (!meal.replyList.some(({ id }) => id === data.stairReplyId)) throw refuse("点评不存在");
    const about = { objectId, objectItemId, objectItemName, objectType };
    // Replies join the same flat list as the comments.
    meal.replyList.push({ ...addedText(content), ...about, scoreDesc: "", mediaList: [] });
  }),
];
