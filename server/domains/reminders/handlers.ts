/*
 * Answers the requests about a member's reminders, which come in two lists: single drink
 * reminders, and all others. The app sees the drink reminders also as one group, which
 * drinkGroupOf makes from the stored records. The handlers look up the entry they need and change
 * it in place, so remindersOf has to give the stored lists and not copies.
 */
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../../api";
import {
  byTime,
  drinkFrom,
  drinkGroupOf,
  findIn,
  ownDrink,
  ownReminder,
  readSwitch,
  reminderFrom,
  remindersOf,
  removeFrom,
} from "./records";

export const handlers = [
  on($baseUrl.getUserRemindService).forMember(({ member }) => {
    const own = remindersOf(member);
    // The others get an empty remindDrinks so that they have the same shape as the drink group.
    // The spread makes new objects and leaves the stored ones without that field.
    const others = own.others.map((one) => ({ ...one, remindDrinks: [] }));
    // The drink group stands first whatever its time; only the others are sorted.
    const list = [drinkGroupOf(own), ...byTime(others)];
    // True only when the drink group and every other reminder are on.
    return { list, useAllStatus: list.every(({ status }) => status === 1) };
  }),

  on($baseUrl.updateAllStartOrClose).forMember(({ member, data }) => {
    const { others, drinks } = remindersOf(member);
    // The group itself is not touched here, only the drink reminders in it.
    for (const one of [...others, ...drinks]) one.status = readSwitch(data.status);
  }),

  on($baseUrl.updateStatusRemindService).forMember(({ member, data }) => {
    const { drinkGroup, drinks, others } = remindersOf(member);
    // The id of the group stands for all its drink reminders, so its switch is passed on to each;
    // any other id switches one entry.
    const isGroup = data.remindId === drinkGroup.id;
    for (const one of isGroup ? drinks : [findIn(others, data.remindId)]) {
      one.status = readSwitch(data.status);
    }
  }),

  on($baseUrl.getUserRemindServiceById).forMember(({ member, data }) => ({
    ...findIn(remindersOf(member).others, data.remindId),
    remindDrinks: [],
  })),

  on($baseUrl.saveRemindService).forMember(({ member, data }) => {
    remindersOf(member).others.push(ownReminder(data));
  }),

  on($baseUrl.updateRemindService).forMember(({ member, data }) => {
    const one = findIn(remindersOf(member).others, data.remindId);
    const { remindName, ...changes } = reminderFrom(data);
    // The name changes only on a reminder that the member made. For the rest the last argument is
    // falsy, and Object.assign skips it.
    Object.assign(one, changes, one.customize && { remindName });
  }),

  on($baseUrl.delRemindService).forMember(({ member, data }) =>
    removeFrom(remindersOf(member).others, data.remindId),
  ),

  on($baseUrl.getDrinkRemindList).forMember(({ member }) => {
    // The same group as in the full list, with its status turned into a yes or no.
    const { id, remindDrinks, status } = drinkGroupOf(remindersOf(member));
    return { remindDrinks, remindServiceId: id, turnOn: status === 1 };
  }),

  on($baseUrl.updateDrinkStatusRemindService).forMember(({ member, data }) => {
    findIn(remindersOf(member).drinks, data.remindDrinkId).status = readSwitch(data.status);
  }),

  on($baseUrl.getUserDrinkRemindServiceById).forMember(({ member, data }) =>
    findIn(remindersOf(member).drinks, data.remindDrinkId),
  ),

  on($baseUrl.saveDrinkRemindService).forMember(({ member, data }) => {
    remindersOf(member).drinks.push(ownDrink(data));
  }),

  on($baseUrl.updateDrinkRemindService).forMember(({ member, data }) => {
    // Written onto the stored object, so fields that drinkFrom does not return stay as they were.
    Object.assign(findIn(remindersOf(member).drinks, data.remindDrinkId), drinkFrom(data));
  }),

  on($baseUrl.delDrinkRemindService).forMember(({ member, data }) =>
    removeFrom(remindersOf(member).drinks, data.remindDrinkId),
  ),
];
