import { ref } from "vue";
import { $baseUrl, $http, answered } from "@/api";
import { loadOnce } from "@/common/loads";
import { createPagedList } from "@/common/pagedList";
import type { DietitianChoice } from "@/types/dietitian";

/** The coaches that a member can choose from. */
export function useCoachChoice(pageSize: number) {
  const coaches = createPagedList({
    ask: (pageIndex) => $http($baseUrl.dieList, { pageIndex, pageSize }),
    last: "hasNextPage",
    id: ({ id }: DietitianChoice) => id,
    refusal: "",
  });

  const selected = ref("");
  /** The present coach, unless the member was faster. */
  loadOnce(async () => {
    const reply = await answered($http($baseUrl.dieMy));
    if (reply.code === 200) selected.value ||= reply.data?.dietitianId ?? "";
  });

  return { coaches, selected };
}
