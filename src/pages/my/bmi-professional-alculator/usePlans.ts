import { computed, ref, watch } from "vue";
import { $baseUrl, $http, messageOf } from "@/api";
import { oneAtATime } from "@/common/oneAtATime";
import { orDone } from "@/common/orDone";
import { foundIn } from "@/common/sendOnce";
import { $utils } from "@/common/ults";
import type { BmiRecord } from "@/types/bmi";
import { choiceOf, noChoice, planTabs, shownSet, type PlanChoice } from "./plans";

/** The plan that is looked at, and the one that is taken. */
export function usePlans(shown: () => BmiRecord | null) {
  const choice = ref<PlanChoice>(noChoice);
  const isUserReceive = ref(false);

  watch(shown, (record, before) => {
    const isSame = record !== null && record.recordId === before?.recordId;
    isUserReceive.value = record?.isReceive || (isSame && isUserReceive.value);
    if (!record) choice.value = noChoice;
    else if (!isSame) choice.value = choiceOf(record);
    else if (record.isReceive) choice.value = choiceOf(record, choice.value);
  });

  const receiveProgramme = oneAtATime(async () => {
    const record = shown();
    const sent = choice.value;
    const planId = record && shownSet(record, sent)?.id;
    const type = planTabs[sent.tab]?.type;
    if (!planId || !type) return;
    const request = { planId, recordId: record.recordId, type };
    const reply = await orDone(
      () => $http($baseUrl.receiveReduceFatProgramme, request),
      () =>
        foundIn(
          $http($baseUrl.getBMIRecordById, { id: record.recordId, type: "Professional" }),
          (stored) => stored?.isReceive === true && stored.selectPlanId === planId,
        ),
    );
    if (reply.code !== 200) {
      return $utils.showToast(`领取减脂方案发生错误:${messageOf(reply.data)}`);
    }
    $utils.showToast("领取成功");
    if (shown()?.recordId !== record.recordId) return;
    choice.value = sent;
    isUserReceive.value = true;
  });

  return {
    choice,
    isUserReceive,
    receiveProgramme,
    ensure: computed(() => {
      const record = shown();
      return record && shownSet(record, choice.value)?.ensure;
    }),
  };
}
