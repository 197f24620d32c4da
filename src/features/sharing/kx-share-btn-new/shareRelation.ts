import { ref } from "vue";
import { $baseUrl, $http, messageOf } from "@/api";
import { $utils } from "@/common/ults";

/** What is shared. The server makes a relation id for it unless the page has one. */
export interface RelationInput {
  objectIdInput?: string;
  typeInput?: string;
  rmdIdInput?: string;
}

/** The id under which the user shares an object; the server is asked for it before the first share. */
export function useShareRelation(input: RelationInput) {
  const rmdId = ref(input.rmdIdInput ?? "");

  async function getRmdId(): Promise<boolean> {
    const { objectIdInput: objectId, typeInput: type } = input;
    if (rmdId.value) return true;
    if (!objectId && !type) return false;
    const request = { objectId, type, isCreateQRCode: true } as const;
    const reply = await $http($baseUrl.commonGetRmdId, request).catch(() => null);
    if (reply?.code !== 200) {
      if (reply) $utils.showToast(`获取rmdId发生错误:${messageOf(reply.data)}`);
      return false;
    }
    rmdId.value = reply.data.rmdId;
    return true;
  }

  return { rmdId, getRmdId };
}
