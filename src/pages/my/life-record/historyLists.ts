import { $baseUrl, $http, type ApiEndpoint, type ApiResponse } from "@/api";
import { createPagedList } from "@/common/pagedList";
import { waterArrival } from "@/features/water/waterBatch";
import type { LifeRecordRequest } from "@/types/lifeRecord";
import type { Page } from "@/types/page";
import type { DateRange } from "./dateRange";

type Span = Pick<LifeRecordRequest, "startTime" | "endTime">;

/** The lists of the tabs, in their order. */
export function historyLists(range: () => DateRange) {
  const query = (): Span => ({
    startTime: range().selectStartDate,
    endTime: range().selectEndDate,
  });
  let isWithinDates = false;

  /** Within dates, most lists show one page at a time. */
  const pagesOf = <Row extends { id?: string }>(
    endpoint: ApiEndpoint<LifeRecordRequest, Page<Row>, "GET">,
    whenBooked: () => Promise<unknown> = () => Promise.resolve(),
  ) =>
    createPagedList({
      query,
      async ask(pageIndex, span): Promise<ApiResponse<Page<Row>>> {
        await whenBooked();
        isWithinDates = Boolean(span.startTime || span.endTime);
        return $http(endpoint, { ...span, pageIndex, pageSize: 5 });
      },
      last: "totalPageCount",
      id: (row: Row) => row.id,
      refusal: "发生错误：",
      replaces: () => isWithinDates,
    });

  return {
    weight: pagesOf($baseUrl.getWeightRecord),
    defecate: createPagedList({
      query,
      ask: (pageIndex, span) =>
        $http($baseUrl.getDefecateRecord, { ...span, pageIndex, pageSize: 5 }),
      last: "totalPageCount",
      id: ({ id }) => id,
    }),
    diet: pagesOf($baseUrl.getDietRecord),
    drink: pagesOf($baseUrl.getDrinkRecord, waterArrival),
    yesterday: pagesOf($baseUrl.getYesterdayRecord),
    tomorrow: pagesOf($baseUrl.getTomorrowRecord),
    girth: createPagedList({
      query,
      ask: (pageIndex, span) => $http($baseUrl.getGirthRecord, { ...span, pageIndex, pageSize: 5 }),
      within: "recordList",
      last: "totalPageCount",
      id: ({ id }) => id,
      refusal: "请求体围记录发生错误:",
    }),
    bodyPicture: pagesOf($baseUrl.getBodyShapeRecord),
  };
}
