import { $baseUrl, $http, type ApiResponse } from "@/api";
import { orDone } from "@/common/orDone";
import type { BmiHistoryEntry } from "@/types/bmi";

export const deleteEntry = (entry: BmiHistoryEntry) =>
  orDone(
    () => $http($baseUrl.deleteBmiRecord, { id: entry.id }),
    () => isGone(entry),
  );

/** Looks through the entries of its day. */
async function isGone({ id, createTime }: BmiHistoryEntry): Promise<ApiResponse<null | undefined>> {
  const day = createTime.slice(0, 10);
  for (let pageIndex = 1; ; pageIndex++) {
    const query = { startTime: day, endTime: day, pageIndex, pageSize: 5 as const };
    const reply = await $http($baseUrl.getBMIRecord, query);
    if (reply.code !== 200) return reply;
    if (reply.data.list?.some((entry) => entry.id === id)) return { ...reply, data: undefined };
    if (pageIndex >= (reply.data.totalPageCount ?? 0)) return { ...reply, data: null };
  }
}
