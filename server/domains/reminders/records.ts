/*
 * Builds the reminders that a member starts with, and turns submitted forms into changes or new
 * entries. The readers at the end refuse bad input before anything is returned, so the `own...`
 * builders only ever yield complete entries. System and own reminders have the same shape, and
 * `isDelete` and `customize` tell them apart.
 */
import { randomUUID } from "node:crypto";
import type { DrinkReminder, Reminder, ReminderForm, ReminderKind, Switch } from "@/types/reminder";
import { each } from "../../records";
import { refuse } from "../../refusal";

const OWN = "自定义";

/** What everybody's reminders begin with. */
export const seed: { status: Switch } = { status: 1 };

const drink = (remindTime: string, remindName: string, remindType: string, ml: number) => ({
  id: randomUUID(),
  remindTime,
  remindName,
  remindType,
  desc: `${ml}ml`,
  status: seed.status,
  isDelete: false,
  customize: false,
});

const reminder = (remindTime: string, remindType: ReminderKind, remindName: string) => ({
  id: randomUUID(),
  remindType,
  remindName,
  remindTime,
  status: seed.status,
  icon: "",
  customize: false,
  isDelete: false,
});

type Other = Omit<Reminder, "remindDrinks">;

interface Reminders {
  /**
   * Its own status is not what is shown: `drinkGroupOf` replaces it with one worked out from the
   * drinks.
   */
  drinkGroup: Other;
  drinks: DrinkReminder[];
  others: Other[];
}

export const remindersOf = each((): Reminders => ({
  drinkGroup: reminder("", "Drink", "喝水提醒"),
  drinks: [
    drink("07:30", "起床", "#00a96a", 300),
    drink("10:00", "上午", "#4a68cc", 200),
    drink("14:30", "午后", "#b25e00", 300),
    drink("16:30", "下午", "#8064cf", 200),
    drink("20:00", "晚间", "#6b7671", 200),
  ],
  others: [
    reminder("07:00", "Weight", "上称提醒"),
    reminder("08:00", "Breakfast", "早餐打卡"),
    reminder("09:00", "YesterdayFeel", "昨日总结"),
    reminder("12:00", "Lunch", "午餐打卡"),
    reminder("18:00", "Supper", "晚餐打卡"),
    reminder("19:30", "Exercise", "运动提醒"),
    reminder("20:30", "Learn", "营养课堂"),
  ],
}));

/** The earliest first. */
export const byTime = <One extends { remindTime: string }>(list: One[]) =>
  list.toSorted((one, other) => (one.remindTime < other.remindTime ? -1 : 1));

/** Its switch follows those of its reminders. */
export const drinkGroupOf = ({ drinkGroup, drinks }: Reminders): Reminder => ({
  ...drinkGroup,
  status: drinks.every(({ status }) => status) ? 1 : 0,
  remindDrinks: byTime(drinks),
});

/**
 * An id that is left out matches no entry and is refused like an unknown one.
 */
export function findIn<Record extends { id: string }>(list: Record[], id?: string): Record {
  const found = list.find((one) => one.id === id);
  if (!found) throw refuse("提醒不存在或已删除");
  return found;
}

/**
 * `isDelete` says that a reminder may be deleted, not that it has been. The list is changed in
 * place, so whoever holds it sees the entry gone.
 */
export function removeFrom<Record extends { id: string; isDelete: boolean }>(
  list: Record[],
  id?: string,
) {
  const found = findIn(list, id);
  if (!found.isDelete) throw refuse("系统提醒不能删除");
  list.splice(list.indexOf(found), 1);
}

/**
 * Both 1 and "1" switch on; anything else, a missing status included, switches off.
 */
export const readSwitch = (status: unknown): Switch => (Number(status) === 1 ? 1 : 0);

function readTime({ remindTime }: ReminderForm): string {
  // Two digits for the hour are required, because `byTime` sorts times as text and the pushes look
  // for an equal "HH:mm". "07:30" passes, "7:30" and "24:00" are refused.
  if (!/^([01]\d|2[0-3]):[0-5]\d$/.test(remindTime)) throw refuse("提醒时间不正确");
  return remindTime;
}

/** What a form says of a call to drink. */
export function drinkFrom(form: ReminderForm) {
  // "250ml" and 250 both give 250. Text that is no number becomes NaN, which fails both
  // comparisons, so the negated condition below refuses it too.
  const ml = Number(String(form.desc ?? "").replace("ml", ""));
  if (!(ml >= 100 && ml <= 500)) throw refuse("设置的喝水量不能大于500且不能小于100");
  return { remindTime: readTime(form), desc: `${ml}ml`, status: readSwitch(form.status) };
}

/**
 * The form is spread after the defaults, so its time, amount and status replace the blank time and
 * 0ml.
 */
export const ownDrink = (form: ReminderForm): DrinkReminder => ({
  ...drink("", OWN, "#d4373d", 0),
  ...drinkFrom(form),
  isDelete: true,
  customize: true,
});

/** What a form says of any other reminder. */
export function reminderFrom(form: ReminderForm) {
  // Trimmed first, so that a name of nothing but spaces is refused.
  const remindName = form.remindName?.trim();
  if (!remindName) throw refuse("请填写名称！");
  return { remindName, remindTime: readTime(form), status: readSwitch(form.status) };
}

/**
 * Own reminders all take the kind "Exercise"; the form has no say in it.
 */
export const ownReminder = (form: ReminderForm): Other => ({
  ...reminder("", "Exercise", ""),
  ...reminderFrom(form),
  icon: "set-remind-own.png",
  isDelete: true,
  customize: true,
});
