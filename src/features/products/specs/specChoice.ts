import { computed, reactive, ref, shallowRef } from "vue";
import { $baseUrl, $http, answered, messageOf } from "@/api";
import { lastAsked } from "@/common/lastAsked";
import { $utils } from "@/common/ults";
import type { ProductInfo, SpecAnswer, SpecCount, SpecInfo, SpecValue } from "@/types/product";
import { dimensionsOf } from "./dimensions";

interface Options {
  product: () => { id: string; isSpec: SpecCount } | null | undefined;
  /** A unit that is in stock was chosen. */
  onUnit?: (unit: SpecInfo) => void;
  /** Asks at every tap, also while dimensions are missing, and keeps what it knew if that fails. */
  isEager?: boolean;
}

const isSoldOut = ({ isStock, stock }: SpecInfo) => isStock && stock <= 0;

/**
 * The choice of spec values, and the unit of the stock that they name. It belongs to the page: its
 * sheet may be gone when the answer comes.
 */
export function createSpecChoice({ product, onUnit, isEager = false }: Options) {
  const chosen = reactive<(SpecValue | undefined)[]>([]);
  const answer = shallowRef<SpecAnswer>();
  const isAsking = ref(false);
  const isReported = ref(false);
  const ask = lastAsked();

  const isComplete = () => {
    const count = product()?.isSpec ?? 0;
    return count > 0 && chosen.filter(Boolean).length === count;
  };

  async function choose(place: number, value: SpecValue) {
    chosen[place] = value;
    await askForUnit();
  }

  async function askForUnit() {
    const { id = "", isSpec = 0 } = product() ?? {};
    const isNewest = ask();
    isAsking.value = isEager || isComplete();
    if (!isAsking.value) return;
    const reply = await answered(
      $http($baseUrl.selectSpecs, {
        isSpec,
        productId: id,
        specsIdOne: chosen[0]?.id ?? null,
        specsIdTwo: chosen[1]?.id ?? null,
        specsIdThree: chosen[2]?.id ?? null,
      }),
    );
    if (!isNewest()) return;
    isAsking.value = false;
    if (reply.code !== 200) $utils.showToast(messageOf(reply.data));
    const unit = reply.code === 200 ? reply.data.spec : null;
    if (!unit) {
      if (!isEager) answer.value = undefined;
      return;
    }
    answer.value = reply.data as SpecAnswer;
    if (isSoldOut(unit)) {
      $utils.showToast("库存不足");
      return;
    }
    isReported.value = true;
    onUnit?.(unit);
  }

  function forget() {
    ask();
    isAsking.value = false;
    isReported.value = false;
    answer.value = undefined;
  }

  /** Chooses the cheapest unit, if the product names one that can be chosen. */
  function preselect(product: ProductInfo) {
    const { specsIdOne, specsIdTwo, specsIdThree } = product.minSpec ?? {};
    const ids = [specsIdOne, specsIdTwo, specsIdThree];
    const wanted = dimensionsOf(product).flatMap(({ place, values }) =>
      values.filter(({ id }) => id === ids[place]).map((value) => ({ place, value })),
    );
    if (wanted.length !== product.isSpec) return;
    for (const { place, value } of wanted) void choose(place, value);
  }

  return {
    chosen,
    /** The last one; it stays in sight until the next has come. */
    answer,
    isAsking,
    /** A unit has been chosen, and no value taken back since. */
    isReported,
    choose,
    preselect,
    /** What the unit costs may have changed, or its answer was lost. */
    askAgain() {
      if (isComplete()) void askForUnit();
    },
    takeBack(place: number) {
      chosen[place] = undefined;
      forget();
    },
    clear() {
      chosen.length = 0;
      forget();
    },
    /** The unit of just these values, if it can be bought. */
    unit: computed(() => {
      const unit = answer.value?.spec;
      return isAsking.value || !isComplete() || !unit || isSoldOut(unit) ? undefined : unit;
    }),
  };
}

export type SpecChoice = ReturnType<typeof createSpecChoice>;
