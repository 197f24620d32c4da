import { computed, ref, type Ref } from "vue";
import { $baseUrl, $http, answered, messageOf, unprompted } from "@/api";
import { $utils } from "@/common/ults";
import { hideLoading, showLoading } from "@/platform/overlays";
import { useUserStore } from "@/store";
import type { PosterTpl, PosterTplType } from "@/types/share";
import { logShare } from "./shareLog";

export interface PosterInput {
  /** Posters that the page has ready, in place of the templates. */
  sharePosterListInput?: PosterTpl[];
  posterTplTypeInput?: PosterTplType;
  objTitleInput?: string;
  objDescInput?: string;
  objImg1Input?: string;
  objImg2Input?: string;
  objImg3Input?: string;
  objImg4Input?: string;
}

/** The poster templates of a share button. The server composes each of them once, when it is wanted. */
export function usePosters(input: PosterInput, rmdId: Ref<string>) {
  const posterList = ref(input.sharePosterListInput ?? []);
  const selectPosterIndex = ref(0);
  const posterUrls = computed(() =>
    posterList.value.map(({ sharePosterPath, posterUrl }) => sharePosterPath || posterUrl),
  );

  async function getPosterTplListByType() {
    const type = input.posterTplTypeInput;
    if (posterList.value.length > 0 || !type) return;
    const endpoint = unprompted($baseUrl.appService_posterTpl_getByType);
    const reply = await $http(endpoint, { type }).catch(() => null);
    if (!reply || posterList.value.length > 0) return; // a later request may have been faster
    if (reply.code === 200) posterList.value = reply.data?.posterList ?? [];
    else $utils.showToast(`获取通用海报模板发生错误:${messageOf(reply.data)}`);
  }

  function changePoster(index: number) {
    selectPosterIndex.value = index;
    logShare("Switch", "分享海报");
  }

  /** The selected poster, composed; undefined when that fails. */
  async function btnCreatePoster(): Promise<string | undefined> {
    const template = posterList.value[selectPosterIndex.value];
    if (!template || template.sharePosterPath) return template?.sharePosterPath;
    showLoading({ title: "生成海报中", mask: true });
    fillLayers(template, input);
    const reply = await answered(
      $http($baseUrl.userCenter_poster_sharePosterOne, {
        rmdId: rmdId.value,
        posterId: template.id,
        userId: useUserStore().userInfo?.id,
        posterList: posterList.value,
      }),
    );
    hideLoading();
    if (reply.code === 200) template.sharePosterPath = reply.data.poster;
    else $utils.showToast(`生成海报发生错误:${messageOf(reply.data ?? "网络不稳定")}`);
    return template.sharePosterPath;
  }

  return {
    posterUrls,
    selectPosterIndex,
    getPosterTplListByType,
    changePoster,
    btnCreatePoster,
  };
}

/** Puts what is shared into those layers that the template has. */
function fillLayers(template: PosterTpl, input: PosterInput) {
  const { title, desc, img1, img2, img3, img4 } = template;
  if (title) title.textInput = input.objTitleInput;
  if (desc) desc.textInput = input.objDescInput;
  if (img1) img1.imagePathInput = input.objImg1Input;
  if (img2) img2.imagePathInput = input.objImg2Input;
  if (img3) img3.imagePathInput = input.objImg3Input;
  if (img4) img4.imagePathInput = input.objImg4Input;
}
