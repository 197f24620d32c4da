import { reactive } from "vue";
import { $baseUrl, $http } from "@/api";
import { orSayLost } from "@/common/orSayLost";
import { createPagedList } from "@/common/pagedList";
import type { InformType, NoticeLogItem } from "@/types/noticeLog";

/** The notices of one kind, how many of them are unread, and what makes them read. */
export function createNotices(informType: InformType) {
  const list = createPagedList({
    ask: (index) => $http($baseUrl.selectUserLog, { informType, index, max: 10 }),
    last: "totalPageCount",
    id: ({ id }) => id,
  });
  const kind = reactive({ noreadCount: 0, list, read, readAll });
  const underWay = new Set<string>();

  async function tell(notice?: NoticeLogItem) {
    const key = notice?.id ?? "all";
    if (underWay.has(key)) return false;
    underWay.add(key);
    const reply = await orSayLost(
      $http($baseUrl.updateLogRead, {
        all: !notice,
        ...(notice && { msgLogId: notice.id }),
        informType,
        readSource: 0,
      }),
    );
    underWay.delete(key);
    return reply.code === 200;
  }

  async function read(notice: NoticeLogItem) {
    if (notice.isRead || !(await tell(notice)) || notice.isRead) return;
    notice.isRead = true;
    kind.noreadCount = Math.max(0, kind.noreadCount - 1);
  }

  async function readAll() {
    if (!(await tell())) return;
    for (const notice of list.rows) notice.isRead = true;
    kind.noreadCount = 0;
  }

  return kind;
}
