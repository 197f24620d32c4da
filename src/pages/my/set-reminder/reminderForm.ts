import { millilitresIn } from "@/features/reminders/drinkReminders";
import type { DrinkReminder, Reminder, ReminderForm } from "@/types/reminder";

/** What the member says of a reminder. */
export interface ReminderDraft {
  /** Empty for a new one. */
  id: string;
  isDrink: boolean;
  name: string;
  /** Only the member's own ones can be renamed. */
  isOwn: boolean;
  /** "HH:mm" */
  time: string;
  /** ml, as typed. */
  amount: string;
}

export const newDraft = (isDrink: boolean): ReminderDraft => ({
  id: "",
  isDrink,
  name: "",
  isOwn: true,
  time: "07:00",
  amount: "",
});

export const draftOf = (reminder: Reminder | DrinkReminder, isDrink: boolean): ReminderDraft => ({
  id: reminder.id,
  isDrink,
  name: reminder.remindName,
  isOwn: reminder.customize,
  time: reminder.remindTime,
  amount: isDrink && "desc" in reminder ? millilitresIn(reminder.desc) : "",
});

/** What is still to be filled in. */
export function missingIn({ isDrink, name, time, amount }: ReminderDraft): string | undefined {
  if (!isDrink && !name) return "请填写名称！";
  if (!time) return "请填写时间！";
  return isDrink && !amount ? "请填写喝水量！" : undefined;
}

/** A reminder that was saved is on. */
export const formOf = ({ id, name, time, amount }: ReminderDraft): ReminderForm => ({
  ...(id && { remindId: id, remindDrinkId: id }),
  remindName: name,
  remindTime: time,
  status: 1,
  desc: amount,
});

const pictures: Record<Reminder["remindType"], string> = {
  Drink: "drink.png",
  YesterdayFeel: "yesterday-summary.png",
  Weight: "balance.png",
  Breakfast: "breakfast-logo.png",
  Learn: "book.png",
  Lunch: "lunch-logo.png",
  Supper: "dinner-logo.png",
  Exercise: "motion-icon.png",
};

export const pictureOf = ({ icon, remindType }: Reminder) =>
  icon || pictures[remindType] || "motion-icon.png";
