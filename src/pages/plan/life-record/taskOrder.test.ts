import { expect, test } from "vitest";
import type { DailyClockInTask } from "@/types/dailyTask";
import { orderTasks } from "./taskOrder";

test("open tasks come first, hidden ones never", () => {
  const tasks = [3, 0, -9, 1, 0].map((status, place) => ({ status, name: String(place) }));
  expect(orderTasks(tasks as DailyClockInTask[]).map(({ name }) => name)).toEqual([
    ...["1", "4", "0", "3"],
  ]);
});
