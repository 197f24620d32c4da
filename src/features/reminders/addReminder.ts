import { $baseUrl, $http } from "@/api";
import { foundIn, sendOnce } from "@/common/sendOnce";

/** A call to drink; its form says how much. */
export const addDrinkReminder = sendOnce({
  name: "drinkReminder",
  send: (form) => $http($baseUrl.saveDrinkRemindService, form),
  find: ({ remindTime, desc }) =>
    foundIn($http($baseUrl.getDrinkRemindList), (reminders) =>
      reminders?.remindDrinks?.some(
        (one) => one.remindTime === remindTime && parseInt(one.desc) === Number(desc),
      ),
    ),
});

export const addReminder = sendOnce({
  name: "reminder",
  send: (form) => $http($baseUrl.saveRemindService, form),
  find: ({ remindTime, remindName }) =>
    foundIn($http($baseUrl.getUserRemindService), (reminders) =>
      reminders?.list?.some(
        (one) => one.remindTime === remindTime && one.remindName === remindName,
      ),
    ),
});
