import { ref } from "vue";
import { $baseUrl, $http, answered, messageOf } from "@/api";
import { $utils } from "@/common/ults";
import type { SearchRecord } from "@/types/searchRecord";

/** What the user has searched for among the videos; the server keeps it. */
export function useSearchRecords() {
  const searchRecordList = ref<SearchRecord[]>([]);

  return {
    searchRecordList,

    async load() {
      const reply = await answered($http($baseUrl.getUserSearchRecord, { type: "media" }));
      if (reply.code === 200) searchRecordList.value = reply.data ?? [];
      else $utils.showToast(`获取用户搜索记录发生错误:${messageOf(reply.data)}`);
    },

    /** False when it is still there. */
    async remove(id: string): Promise<boolean> {
      const reply = await answered($http($baseUrl.deleteUserSearchRecord, { id }));
      if (reply.code !== 200) {
        $utils.showToast(`删除搜索记录发生错误:${messageOf(reply.data)}`);
        return false;
      }
      $utils.showToast("删除成功");
      searchRecordList.value = searchRecordList.value.filter((record) => record.id !== id);
      return true;
    },

    async clear() {
      const reply = await answered($http($baseUrl.deleteUserSearchRecord, { type: "media" }));
      if (reply.code === 200) searchRecordList.value = [];
      else $utils.showToast(`清除搜索记录发生错误:${messageOf(reply.data)}`);
    },
  };
}
