import { computed, ref, shallowRef } from "vue";
import { $baseUrl, $http, answered, messageOf, type ApiResponse } from "@/api";
import { lastAsked } from "@/common/lastAsked";
import { oneAtATime } from "@/common/oneAtATime";
import { $utils } from "@/common/ults";
import type { BmiInput, BmiRecord, BmiTool, StoredBmiRecord } from "@/types/bmi";
import { emptyForm, hasEntries, inputOf, problemOf, type BmiForm } from "./bmiForm";
import { useBmiSharing } from "./bmiSharing";
import { useStandardTable } from "./standardTable";

interface Options {
  tool: BmiTool;
  calculate: (input: BmiInput) => Promise<ApiResponse<BmiRecord>>;
  /** What the toast of a failed calculation says before the server's words. */
  refusal: string;
}

/** What both BMI calculators do: from the form to a result, or to a result that was kept. */
export function useBmiCalculator({ tool, calculate, refusal }: Options) {
  const form = ref<BmiForm>(emptyForm());
  /** The last result. It outlives its place on the page. */
  const result = shallowRef<BmiRecord | null>(null);
  const isCount = ref(false);
  const isInputShow = ref(true);
  const standard = useStandardTable();
  const sharing = useBmiSharing(tool);
  const turn = lastAsked();

  function show(record: BmiRecord) {
    const isNew = result.value?.recordId !== record.recordId;
    const { age, sex } = form.value;
    result.value = record;
    isCount.value = true;
    isInputShow.value = false;
    if (isNew || standard.place.value < 0) void standard.load({ age, bmi: record.bmi, sex });
    void sharing.prepare(record.recordId);
  }

  const btnUpload = oneAtATime(async () => {
    const problem = problemOf(form.value);
    if (problem) {
      isInputShow.value = true;
      $utils.showToast(problem.text, problem.icon);
      return;
    }
    const isLast = turn();
    const reply = await answered(calculate(inputOf(form.value)));
    if (!isLast()) return;
    if (reply.code === 200) show(reply.data);
    else $utils.showToast(refusal + messageOf(reply.data));
  });

  /** Gives the record, unless something else has taken its place meanwhile: what was typed, too. */
  async function open(id: string): Promise<StoredBmiRecord | undefined> {
    if (!isCount.value && hasEntries(form.value)) return undefined;
    const isLast = turn();
    const request = tool === "Professional" ? { id, type: tool } : { id };
    const isFirst = result.value === null;
    const reply = await answered($http($baseUrl.getBMIRecordById, request, isFirst));
    if (!isLast()) return undefined;
    if (reply.code !== 200 || !reply.data) {
      $utils.showToast(`根据计算结果id获取计算结果发生错误:${messageOf(reply.data)}`);
      return undefined;
    }
    const { sex, height, weight, age } = reply.data;
    Object.assign(form.value, { sex, height, weight, age: String(age) });
    show(reply.data);
    return reply.data;
  }

  function btnReCount() {
    turn();
    form.value = emptyForm();
    isCount.value = false;
    isInputShow.value = true;
  }

  return {
    form,
    result,
    isCount,
    isInputShow,
    standard,
    sharing,
    /** The result while it is on show. */
    shown: computed(() => (isCount.value ? result.value : null)),
    btnUpload,
    open,
    btnReCount,
  };
}
