import type { LifeRecordRequest } from "@/types/lifeRecord";

/** Asks a history for its newest entries of that day and later. */
export const newestSince = (time: string): LifeRecordRequest => ({
  startTime: time.slice(0, 10),
  endTime: "",
  pageIndex: 1,
  pageSize: 5,
});
