/** 1 on, 0 off. */
export type Switch = 0 | 1;

/** A daily call to drink. */
export interface DrinkReminder {
  id: string;
  /** "HH:mm" */
  remindTime: string;
  /** "自定义" for the member's own. */
  remindName: string;
  /** The colour of its name. */
  remindType: string;
  /** An amount such as "200ml". */
  desc: string;
  status: Switch;
  isDelete: boolean;
  customize: boolean;
}

export interface DrinkReminders {
  remindDrinks: DrinkReminder[] | null;
  /** Id of the group in the reminder centre. */
  remindServiceId: string;
  turnOn: boolean;
}

export type ReminderKind =
  "Drink" | "YesterdayFeel" | "Weight" | "Breakfast" | "Learn" | "Lunch" | "Supper" | "Exercise";

/** A daily reminder, or the group of those to drink. */
export interface Reminder {
  id: string;
  remindType: ReminderKind;
  remindName: string;
  /** "HH:mm" */
  remindTime: string;
  status: Switch;
  /** A picture of the app; the kind's own when empty. */
  icon: string;
  /** The member has made it. */
  customize: boolean;
  isDelete: boolean;
  remindDrinks: DrinkReminder[] | null;
}

export interface Reminders {
  list: Reminder[] | null;
  useAllStatus: boolean;
}

/** Which one is meant: that of the water group by `remindDrinkId`, any other by `remindId`. */
export interface ReminderIds {
  remindId?: string;
  remindDrinkId?: string;
}

export interface ReminderForm extends ReminderIds {
  remindName?: string;
  remindTime: string;
  status: Switch;
  /** ml, as a number or as it was typed. */
  desc?: number | string;
}
