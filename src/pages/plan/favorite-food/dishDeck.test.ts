import { beforeEach, expect, test, vi } from "vitest";
import { createDishDeck } from "./dishDeck";

const { sent, showToast } = vi.hoisted(() => ({
  sent: [] as { what: unknown; reply: (data: unknown, code?: number) => void }[],
  showToast: vi.fn(),
}));
vi.mock("@/common/ults", () => ({ $utils: { showToast } }));
vi.mock("@/api", () => ({
  $baseUrl: { showAllFoods: "all", getLoveFoodSummary: "summary", saveSingleLoveFood: "save" },
  $http: (endpoint: string, data: { dishId: string; likeStatus: number } | undefined) =>
    new Promise((resolve) =>
      sent.push({
        what: data ? `${data.dishId} ${data.likeStatus}` : endpoint,
        reply: (data, code = 200) => resolve({ code, data }),
      }),
    ),
  answered: (request: unknown) => request,
  messageOf: String,
}));

const dishes = ["a", "b", "c"].map((id) => ({
  id,
  name: id,
  bigCategoryName: `kind of ${id}`,
  imagePath: "",
  first: id === "b",
}));
const settled = () => new Promise((resolve) => setTimeout(resolve));
async function answer(data: unknown, code?: number) {
  sent.at(-1)?.reply(data, code);
  await settled();
}
const asked = () => sent.map(({ what }) => what);

const showCategory = vi.fn();
let deck: ReturnType<typeof createDishDeck>;
const top = () => deck.dataList.value[0]?.id;

beforeEach(async () => {
  sent.length = 0;
  vi.clearAllMocks();
  deck = createDishDeck(showCategory);
  void deck.load();
  await settled();
  await answer({ allList: dishes, noSelectedList: [...dishes] });
});

test("cards go at once, their judgements one after the other, and the end is asked for last", async () => {
  deck.selectFood(1);
  deck.preFood();
  deck.selectFood(-1);
  deck.selectFood(1);
  deck.selectFood(1);
  deck.selectFood(1);
  expect(deck.dataList.value).toEqual([]);
  await settled();
  expect(asked()).toEqual(["all", "a 1"]);
  await answer(null);
  await answer("太忙了", 501);
  await answer(null);
  await answer(null);
  expect(asked()).toEqual(["all", "a 1", "a -1", "b 1", "c 1", "all"]);
  expect(showToast).toHaveBeenCalledWith("保存单个爱吃的菜发生错误:太忙了");
  await answer({ allList: dishes, noSelectedList: dishes.slice(0, 1) });
  expect(top()).toBe("a");
  expect(showCategory.mock.calls.flat()).toEqual(["kind of a", "kind of b", "kind of b"]);
});

test("undo leads from the summary back to the first dish, and no further", async () => {
  dishes.forEach(() => deck.selectFood(1));
  for (let waiting = dishes.length; waiting > 0; waiting--) {
    await settled();
    await answer(null);
  }
  await answer({ allList: dishes, noSelectedList: [] });
  expect(deck.summary.value).toBeUndefined();
  await answer({ likeCount: 3, dislikeCount: 0, tips: "" });
  expect(deck.summary.value?.likeCount).toBe(3);

  const seen = [1, 2, 3, 4].map(() => (deck.preFood(), top()));
  expect(seen).toEqual(["c", "b", "a", "a"]);
  expect([deck.summary.value, deck.progress.value]).toEqual([undefined, 0]);
});
