import { computed, ref } from "vue";
import { $baseUrl, $http, answered, silent } from "@/api";
import { bmiLooks } from "@/common/bmiStandards";
import { lastAsked } from "@/common/lastAsked";
import { onLineBack } from "@/common/onLineBack";
import type { BmiStandardQuery, BmiStandardRow } from "@/types/bmi";

const NO_CLASS = { color: "#333333", background: "#FFFFFF" };
const dangers = ["低", "平均水平", "增加", "中度增加", "严重增加"];

/** How the row at a place looks, and how much its weight endangers. */
export const classAt = (place: number) => ({
  look: bmiLooks[place] ?? NO_CLASS,
  danger: dangers[place] ?? "",
  isDangerous: place >= 2 && place < dangers.length,
});

/** The classes of the BMI, with a mark on that of a result. */
export function useStandardTable() {
  const rows = ref<BmiStandardRow[]>([{ bmiRange: "<18.5", name: "偏瘦", isChose: false }]);
  const isMarked = ref(false);
  const ask = lastAsked();
  let hasCome = false;
  let asked: BmiStandardQuery | undefined;

  /** Without a query it marks nothing. */
  async function load(query?: BmiStandardQuery) {
    const isNewest = ask();
    asked = query;
    hasCome = false;
    isMarked.value = false;
    const reply = await answered($http(silent($baseUrl.getBMIStandard), query ?? {}));
    if (!isNewest() || reply.code !== 200 || !reply.data) return;
    hasCome = true;
    rows.value = reply.data;
    isMarked.value = query !== undefined;
  }

  onLineBack(() => hasCome || load(asked));

  const place = computed(() => (isMarked.value ? rows.value.findIndex((row) => row.isChose) : -1));
  return { rows, place, load };
}
