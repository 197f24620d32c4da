import { $baseUrl, $http } from "@/api";
import { foundIn, sendOnce } from "@/common/sendOnce";
import { OWN_NAME } from "./drinkReminders";

// No list dates its reminders. One that was suggested, or is off, stood there before.

/** A call to drink; its form says how much. */
export const addDrinkReminder = sendOnce({
  name: "drinkReminder",
  send: (form) => $http($baseUrl.saveDrinkRemindService, form),
  find: ({ remindTime, desc, status }) =>
    foundIn($http($baseUrl.getDrinkRemindList), (reminders) =>
      reminders?.remindDrinks?.some(
        (one) =>
          one.remindName === OWN_NAME &&
          one.status === status &&
          one.remindTime === remindTime &&
          parseInt(one.desc) === Number(desc),
      ),
    ),
});

export const addReminder = sendOnce({
  name: "reminder",
  send: (form) => $http($baseUrl.saveRemindService, form),
  find: ({ remindTime, remindName, status }) =>
    foundIn($http($baseUrl.getUserRemindService), (reminders) =>
      reminders?.list?.some(
        (one) =>
          one.customize &&
          one.status === status &&
          one.remindTime === remindTime &&
          one.remindName === remindName,
      ),
    ),
});
