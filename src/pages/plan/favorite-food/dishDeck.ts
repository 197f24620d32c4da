import { computed, ref } from "vue";
import { $baseUrl, $http, answered, messageOf } from "@/api";
import { $utils } from "@/common/ults";
import type { DishCard, DishSummary } from "@/types/dishes";

/** The dishes that the member hasn't judged yet, as a stack of cards. */
export function createDishDeck(showCategory: (name: string) => void) {
  const allFoodList = ref<DishCard[]>([]);
  const dataList = ref<DishCard[]>([]);
  /** Once all are judged. */
  const summary = ref<DishSummary>();
  const hasFailed = ref(false);
  /** Judgements go out one after the other, or an earlier one could overtake its correction. */
  let lastSaved: Promise<unknown> = Promise.resolve();

  async function load() {
    hasFailed.value = false;
    await lastSaved;
    const reply = await answered($http($baseUrl.showAllFoods));
    if (dataList.value.length > 0) return; // brought back meanwhile
    if (reply.code !== 200 || !reply.data) {
      hasFailed.value = true;
      return;
    }
    const isFirst = allFoodList.value.length === 0;
    if (isFirst) allFoodList.value = reply.data.allList;
    dataList.value = reply.data.noSelectedList ?? [];
    const [top] = dataList.value;
    if (!top) await sumUp();
    else if (isFirst) showCategory(top.bigCategoryName);
  }

  async function sumUp() {
    const reply = await answered($http($baseUrl.getLoveFoodSummary));
    if (dataList.value.length > 0) return; // brought back meanwhile
    if (reply.code === 200 && reply.data) summary.value = reply.data;
    else hasFailed.value = true;
  }

  async function save(dishId: string, likeStatus: 1 | -1) {
    const reply = await answered($http($baseUrl.saveSingleLoveFood, { dishId, likeStatus }));
    if (reply.code === 200) return;
    $utils.showToast(`保存单个爱吃的菜发生错误:${messageOf(reply.data)}`);
  }

  return {
    dataList,
    summary,
    hasFailed,
    load,
    /** In percent. */
    progress: computed(() => {
      const { length } = allFoodList.value;
      return length && ((length - dataList.value.length) / length) * 100;
    }),

    /** Judges the top card, and takes it off at once. */
    selectFood(likeStatus: 1 | -1) {
      const judged = dataList.value.shift();
      if (!judged) return;
      lastSaved = lastSaved.then(() => save(judged.id, likeStatus));
      const [top] = dataList.value;
      if (!top) void load();
      else if (top.first) showCategory(top.bigCategoryName);
    },

    /** Brings back the dish before the top one; its judgement stays until it gets a new one. */
    preFood() {
      const [top] = dataList.value;
      const place = top
        ? allFoodList.value.findIndex(({ id }) => id === top.id)
        : allFoodList.value.length;
      if (place < 0) $utils.showToast("本地发生错误：从全部食物列表中找不到当前食物");
      const former = allFoodList.value[place - 1];
      if (!former) return;
      dataList.value.unshift(former);
      summary.value = undefined;
      hasFailed.value = false;
    },
  };
}
