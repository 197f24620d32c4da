import type { VipType } from "@/types/account";
import type { ClockInType } from "@/types/clockIn";
import type { TaskProgress } from "@/types/taskProgress";

/** Where a meal's button leads: to the camera while the meal is open, then to the day's menu. */
export function mealPage(
  meal: ClockInType,
  { menuInfo, eatMoreCount }: Pick<TaskProgress, "menuInfo" | "eatMoreCount">,
  userType: VipType | undefined,
): string {
  const dayMenu = `/pages/plan/diet-plan/diet-plan?current=${meal}`;
  if (meal === 3) {
    return eatMoreCount > 0 ? dayMenu : "/pages/plan/diet-plan-add-camera/diet-plan-add-camera";
  }
  const { breakfastClockStatus, lunchClockStatus, supperClockStatus } = menuInfo;
  const status = [breakfastClockStatus, lunchClockStatus, supperClockStatus][meal];
  const isMember = userType !== 1;
  return status === 0 && isMember
    ? `/pages/plan/diet-plan-camera/diet-plan-camera?clockInType=${meal}&dayType=1`
    : dayMenu;
}
