import { $baseUrl, $http } from "@/api";
import { createPagedList } from "@/common/pagedList";
import type { EncyclopediaQuery } from "@/types/encyclopedia";
import { readMoreData } from "./moreData";

const PAGE_SIZE = 10;

/** Articles or videos for a page with the query `moreData`. Without it there is nothing to ask. */
export function createEncyclopediaList(
  query: string | undefined,
  materialType: EncyclopediaQuery["materialType"],
) {
  const moreData = readMoreData(query);
  return createPagedList({
    ask: async (pageIndex) =>
      moreData
        ? $http($baseUrl.listFoodEncyclopedia, {
            encyclopediaDomain: moreData.encyclopediaDomain,
            materialType,
            pageIndex,
            pageSize: PAGE_SIZE,
            tagNames: moreData.selectTab,
          })
        : { code: 200, data: { list: [] } },
    last: { pageSize: PAGE_SIZE },
    id: ({ id }) => id,
  });
}
