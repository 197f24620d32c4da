import { createPinia, setActivePinia } from "pinia";
import { beforeEach, expect, test, vi } from "vitest";
import { $baseUrl } from "@/api";
import { useUserStore } from "@/store";
import { addDrinkReminder, addReminder } from "./addReminder";

const { $http } = vi.hoisted(() => ({ $http: vi.fn() }));
vi.mock("@/api", async (importOriginal) => ({ ...(await importOriginal<object>()), $http }));

beforeEach(() => {
  setActivePinia(createPinia());
  useUserStore().$patch({ userInfo: { id: "1" } });
});

const form = { remindName: "早餐打卡", remindTime: "08:00", desc: "200", status: 1 } as const;
const suggested = { ...form, desc: "200ml", customize: false };
const own = { ...suggested, customize: true };
const lists = {
  [$baseUrl.getDrinkRemindList.url]: (reminder: object) => ({ remindDrinks: [reminder] }),
  [$baseUrl.getUserRemindService.url]: (reminder: object) => ({ list: [reminder] }),
};

test.each([
  ["a drink reminder", addDrinkReminder, { ...suggested, remindName: "起床" }, "自定义"],
  ["any other", addReminder, suggested, form.remindName],
])("%s that was lost isn't taken for one that stood before", async (_, add, before, remindName) => {
  const replyWith = (stored: object) =>
    $http.mockImplementation(async ({ url }) => {
      const list = lists[url];
      if (!list) throw new Error("cut off");
      return { code: 200, data: list(stored) };
    });
  replyWith(before);
  expect(await add(form)).toMatchObject({ code: 500 });
  replyWith({ ...own, remindName, status: 0 });
  expect(await add(form)).toMatchObject({ code: 500 });
  replyWith({ ...own, remindName });
  expect(await add(form)).toMatchObject({ code: 200 });
});
