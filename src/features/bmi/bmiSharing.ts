import { computed, ref, watch } from "vue";
import { $baseUrl, $http, answered, messageOf, unprompted } from "@/api";
import { lastAsked } from "@/common/lastAsked";
import { landingPath } from "@/common/rmdId";
import { $utils } from "@/common/ults";
import { onShareContent } from "@/platform/pages";
import { envConfig } from "@/settings/envConfig";
import { useUserStore } from "@/store";
import type { BmiTool } from "@/types/bmi";

export const COMMON_TITLE = "这是我的身体健康数值，快来看看吧！";

/** The card that leads others to a result; each result has an id of its own for it. */
export function useBmiSharing(type: BmiTool) {
  const user = useUserStore();
  const title = ref(COMMON_TITLE);
  const rmdId = ref("");
  const isAsking = ref(false);
  const ask = lastAsked();
  let recordId: string | undefined;

  /** An empty id stands for the calculator itself. */
  async function prepare(objectId: string) {
    if (objectId === recordId && rmdId.value) return;
    const isNewest = ask();
    recordId = objectId;
    rmdId.value = "";
    if (!user.token) return;
    isAsking.value = true;
    const request = { objectId, type, isCreateQRCode: false };
    const reply = await answered($http(unprompted($baseUrl.commonGetRmdId), request));
    if (!isNewest()) return;
    isAsking.value = false;
    if (reply.code === 200) rmdId.value = reply.data.rmdId;
    else $utils.showToast(`获取rmdId发生错误:${messageOf(reply.data)}`);
  }

  const retry = () => {
    if (recordId !== undefined && !rmdId.value && !isAsking.value) void prepare(recordId);
  };
  watch(() => user.token, retry);

  const path = computed(() => landingPath(rmdId.value));
  const imageUrl = `${envConfig.imgUrl}share-bmi-calculate-icon.png`;
  onShareContent(() => ({ title: title.value, path: path.value, imageUrl }));

  return {
    title,
    prepare,
    /** For the share button. */
    button: computed(() => ({
      isReadyShare: rmdId.value !== "",
      shareCardPath: path.value,
      shareCardImgPath: imageUrl,
      shareCardTitle: title.value,
      /** Visitors sign in first; an id that didn't come is asked for again. */
      onClickCapture(event: Event) {
        if (user.token) return retry();
        event.stopPropagation();
        user.LOGIN_TIP(true);
      },
    })),
  };
}
