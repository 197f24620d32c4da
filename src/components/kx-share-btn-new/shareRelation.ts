/*
 * Keeps the share id of one object and fetches it on demand. `getRmdId` answers whether an id is
 * there, so a caller awaits it before sharing. A fetched id also fills the store's share card; an
 * id that was passed in leaves the store as it is.
 */
import { ref } from "vue";
import { $baseUrl, $http, messageOf } from "@/api";
import { landingPath } from "@/common/rmdId";
import { $utils } from "@/common/ults";
import { useDiscoverStore } from "@/store";

interface SharedObject {
  rmdIdInput?: string;
  objectIdInput?: string;
  typeInput?: string;
  shareCardTitleInput: string;
  shareCardImgPathInput?: string | null;
}

/** The id under which the user shares an object; the server is asked for it before the first share. */
export function useShareRelation(shared: SharedObject) {
  const rmdId = ref(shared.rmdIdInput ?? "");

  async function getRmdId(): Promise<boolean> {
    const { objectIdInput: objectId, typeInput: type } = shared;
    if (rmdId.value) return true;
    // Either of the two is enough to ask; without both there is no request.
    if (!objectId && !type) return false;
    const request = { objectId, type, isCreateQRCode: true } as const;
    // A request that throws becomes null and ends in false without a toast here; a reply with
    // another code shows its message.
    const reply = await $http($baseUrl.commonGetRmdId, request).catch(() => null);
    if (reply?.code !== 200) {
      if (reply) $utils.showToast(`获取rmdId发生错误:${messageOf(reply.data)}`);
      return false;
    }
    // Later calls find this id and return early, without a second request.
    rmdId.value = reply.data.rmdId;
    useDiscoverStore().setShareObj({
      title: shared.shareCardTitleInput,
      path: landingPath(rmdId.value),
      imageUrl: shared.shareCardImgPathInput ?? "",
    });
    return true;
  }

  return { rmdId, getRmdId };
}
