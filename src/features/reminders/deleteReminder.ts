import { $baseUrl, $http } from "@/api";
import { orDone } from "@/common/orDone";
import { foundIn } from "@/common/sendOnce";

export const deleteDrinkReminder = (id: string) =>
  orDone(
    () => $http($baseUrl.delDrinkRemindService, { remindId: id, remindDrinkId: id }),
    () =>
      foundIn(
        $http($baseUrl.getDrinkRemindList),
        (left) => !left?.remindDrinks?.some((one) => one.id === id),
      ),
  );

export const deleteReminder = (id: string) =>
  orDone(
    () => $http($baseUrl.delRemindService, { remindId: id, remindDrinkId: id }),
    () =>
      foundIn(
        $http($baseUrl.getUserRemindService),
        (left) => !left?.list?.some((one) => one.id === id),
      ),
  );
