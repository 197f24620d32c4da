import { createPinia, setActivePinia } from "pinia";
import { beforeEach, expect, test, vi } from "vitest";
import type { ApiResponse } from "@/api";
import type { DietPlan } from "@/types/mealPlan";
import { createDayLoader } from "./dayLoader";

const { showToast } = vi.hoisted(() => ({ showToast: vi.fn() }));
vi.mock("@/common/ults", () => ({ $utils: { showToast } }));

let answers: Record<string, (reply: ApiResponse<DietPlan | null>) => void>;
const ask = (day: string) =>
  new Promise<ApiResponse<DietPlan | null>>((resolve) => (answers[day] = resolve));
const planOf = (id: string) =>
  ({ code: 200, data: { vipType: 4, menuPlan: { id } } }) as ApiResponse<DietPlan>;

beforeEach(() => {
  setActivePinia(createPinia());
  answers = {};
});

test("only the last of several chosen days is shown, whatever arrives when", async () => {
  const { wanted, shown, plan, load } = createDayLoader("mon", ask);
  const loads = [load(), load("tue"), load("wed")];
  expect(wanted.value).toBe("wed");
  answers.wed?.(planOf("wed"));
  answers.mon?.(planOf("mon"));
  answers.tue?.({ code: 501, data: "太忙了" });
  await Promise.all(loads);
  expect([wanted.value, shown.value, plan.value?.planId]).toEqual(["wed", "wed", "wed"]);
  expect(showToast).not.toHaveBeenCalled();
});

test("after a failure the day goes back to that of the plan on show, and a retry asks for the other one", async () => {
  const { wanted, plan, hasFailed, load, retry } = createDayLoader("mon", ask);
  const first = load();
  answers.mon?.(planOf("mon"));
  await first;
  const second = load("tue");
  answers.tue?.({ code: 501, data: "太忙了" });
  await second;
  expect([wanted.value, plan.value?.planId, hasFailed.value]).toEqual(["mon", "mon", true]);
  expect(showToast).toHaveBeenCalledWith("获取餐单详情发生错误:太忙了");

  const again = retry();
  answers.tue?.({ code: 200, data: null });
  await again;
  expect([wanted.value, plan.value, hasFailed.value]).toEqual(["tue", undefined, true]);
});

test("a meal without a plan leaves the others in their places", async () => {
  const { plan, load } = createDayLoader("mon", ask);
  const loading = load();
  const itemsV2 = [null, { id: "lunch" }];
  answers.mon?.({
    code: 200,
    data: { vipType: 4, menuPlan: { itemsV2 } },
  } as ApiResponse<DietPlan>);
  await loading;
  expect(plan.value?.meals.map((meal) => meal?.id)).toEqual([undefined, "lunch"]);
});
