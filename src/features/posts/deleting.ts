import { $baseUrl, $http, messageOf, type ApiResponse } from "@/api";
import { orDone } from "@/common/orDone";
import { $utils } from "@/common/ults";
import { useDiscoverStore } from "@/store";

/** What isn't there any more is refused, or null. */
async function isGone(id: string): Promise<ApiResponse<null | undefined>> {
  const reply = await $http($baseUrl.dynamic_details, { id });
  if (reply.code !== 200 && reply.code !== 501) return reply;
  return { code: 200, data: reply.code === 200 && reply.data ? undefined : null };
}

const underWay = new Set<string>();

/** Deletes a post of the user's; every list that shows it drops it. */
export async function deletePost(id: string): Promise<boolean> {
  if (underWay.has(id)) return false;
  underWay.add(id);
  const reply = await orDone(
    () => $http($baseUrl.discoverPlate_dynamic_delete, { id }),
    () => isGone(id),
  );
  underWay.delete(id);
  if (reply.code !== 200) {
    $utils.showToast(`删除发生错误:${messageOf(reply.data)}`);
    return false;
  }
  useDiscoverStore().setDynamicListClearDeleteId({ deleteObjectId: id });
  return true;
}
