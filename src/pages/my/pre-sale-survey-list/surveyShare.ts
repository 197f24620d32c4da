import { computed, ref } from "vue";
import { $baseUrl, $http, answered, messageOf } from "@/api";
import { lastAsked } from "@/common/lastAsked";
import { $utils } from "@/common/ults";

const SURVEY_PAGE = "/pages/home/new-common-questionnaire/new-common-questionnaire";

/** The chosen survey, with the id under which the consultant shares it. */
export function useSurveyShare() {
  const surveyId = ref("");
  const rmdId = ref("");
  const readyFor = ref("");
  const begin = lastAsked();

  async function choose(id: string) {
    surveyId.value = id;
    readyFor.value = "";
    const isLast = begin();
    const reply = await answered(
      $http($baseUrl.sharePreSalesSurvey, { path: SURVEY_PAGE, surveyId: id }),
    );
    if (!isLast()) return;
    if (reply.code !== 200) {
      $utils.showToast(`获取rmdId发生错误:${messageOf(reply.data)}`);
      return;
    }
    rmdId.value = reply.data.rmdId;
    readyFor.value = id;
  }

  return {
    surveyId,
    isReady: computed(() => surveyId.value !== "" && readyFor.value === surveyId.value),
    path: computed(() => `pages/common/transfer/transfer?rmdId=${rmdId.value}`),
    choose,
    /** A tap on the chosen one gives it up. */
    toggle(id: string) {
      if (id === surveyId.value) surveyId.value = "";
      else void choose(id);
    },
  };
}
