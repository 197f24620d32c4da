import type { LifeRecordRequest } from "@/types/lifeRecord";

/** Asks a history for its newest entries of that day and later. */
export const newestSince = (time: string): LifeRecordRequest => ({
  startTime: time.slice(0, 10),
  endTime: "",
  pageIndex: 1,
  pageSize: 5,
});

/** Asks a history for all entries of the day of `time`. */
export const recordsOfDay = (time: string): LifeRecordRequest => ({
  startTime: time.slice(0, 10),
  endTime: time.slice(0, 10),
  pageIndex: 1,
  pageSize: 50,
});
