import type { DailyClockInTask } from "@/types/dailyTask";

const TO_DO = 0;
const HIDDEN = -9;

/** What is still to do comes first. */
export function orderTasks(tasks: DailyClockInTask[]): DailyClockInTask[] {
  const shown = tasks.filter(({ status }) => status !== HIDDEN);
  return [
    ...shown.filter(({ status }) => status === TO_DO),
    ...shown.filter(({ status }) => status !== TO_DO),
  ];
}
