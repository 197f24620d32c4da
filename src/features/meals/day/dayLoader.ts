import { ref, shallowRef } from "vue";
import { answered, messageOf, type ApiResponse } from "@/api";
import { lastAsked } from "@/common/lastAsked";
import { $utils } from "@/common/ults";
import { usePlanStore } from "@/store";
import type { DietPlan } from "@/types/mealPlan";
import { readDayPlan, type DayPlan } from "../dayPlan";

/**
 * The plans of a page that shows one day at a time, a day being a date or its type. Only the newest
 * request counts.
 */
export function createDayLoader<Day extends string | number>(
  firstDay: Day,
  ask: (day: Day) => Promise<ApiResponse<DietPlan | null>>,
) {
  const store = usePlanStore();
  /** The day that the user wants to see; the plan's own once its request has ended. */
  const wanted = shallowRef(firstDay);
  /** The day of the plan. */
  const shown = shallowRef<Day>();
  const plan = ref<DayPlan>();
  const hasFailed = ref(false);
  const begin = lastAsked();
  /** The day that was asked for last. */
  let asked = firstDay;

  /** Gives whether the day has come. */
  async function load(day = wanted.value): Promise<boolean> {
    const isLast = begin();
    wanted.value = asked = day;
    hasFailed.value = false;
    const reply = await answered(ask(day));
    if (!isLast()) return false;

    hasFailed.value = reply.code !== 200 || !reply.data;
    if (reply.code !== 200) {
      $utils.showToast(`获取餐单详情发生错误:${messageOf(reply.data)}`);
      if (shown.value !== undefined) wanted.value = shown.value;
      return false;
    }
    shown.value = day;
    plan.value = reply.data ? readDayPlan(reply.data) : undefined;
    if (plan.value?.planId) store.SetMenuPlanId(plan.value.planId);
    return true;
  }

  const retry = () => load(asked);

  return { wanted, shown, plan, hasFailed, load, retry };
}
