import { $baseUrl, $http, answered, messageOf } from "@/api";
import { $utils } from "@/common/ults";
import { useDiscoverStore } from "@/store";

const underWay = new Set<string>();

/** Deletes a post of the user's; every list that shows it drops it. */
export async function deletePost(id: string): Promise<boolean> {
  if (underWay.has(id)) return false;
  underWay.add(id);
  const reply = await answered($http($baseUrl.discoverPlate_dynamic_delete, { id }));
  underWay.delete(id);
  if (reply.code !== 200) {
    $utils.showToast(`删除发生错误:${messageOf(reply.data)}`);
    return false;
  }
  useDiscoverStore().setDynamicListClearDeleteId({ deleteObjectId: id });
  return true;
}
