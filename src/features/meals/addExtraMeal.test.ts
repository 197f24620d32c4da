import { createPinia, setActivePinia } from "pinia";
import { expect, test, vi } from "vitest";
import { $baseUrl } from "@/api";
import { useUserStore } from "@/store";
import { addExtraMeal } from "./addExtraMeal";

const { $http } = vi.hoisted(() => ({ $http: vi.fn() }));
vi.mock("@/api", async (importOriginal) => ({ ...(await importOriginal<object>()), $http }));

test("a snack that is entered again after a lost answer stands once, its picture picked anew", async () => {
  setActivePinia(createPinia());
  useUserStore().$patch({ userInfo: { id: "1" } });
  const eatMoreList: object[] = [];
  let isLineBack = false;
  $http.mockImplementation(async ({ url }, meal) => {
    if (url === $baseUrl.extraMeal.url) eatMoreList.push({ ...meal, createTime: "9999" });
    if (!isLineBack) throw new Error("cut off");
    return { code: 200, data: { menuPlan: { eatMoreList } } };
  });
  const add = (eatMoreContent: string, ...mediaList: string[]) =>
    addExtraMeal({
      eatMoreContent,
      eatMoreTime: -1,
      eatMoreSpecifyTime: "2027-03-02",
      mediaList,
    });

  expect(await add("核桃2个", "walnut-1")).toMatchObject({ code: 500 });
  isLineBack = true;
  expect(await add("核桃2个", "walnut-2")).toMatchObject({ code: 200 });
  expect(eatMoreList).toHaveLength(1);

  // A picture that is added before the next try isn't left behind.
  isLineBack = false;
  await add("苹果");
  isLineBack = true;
  await add("苹果", "apple");
  expect(eatMoreList.at(-1)).toMatchObject({ mediaList: ["apple"] });
});
