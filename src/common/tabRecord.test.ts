import { createPinia, setActivePinia } from "pinia";
import { beforeEach, expect, test, vi } from "vitest";
import type { ApiResponse } from "@/api";
import { useUserStore } from "@/store";
import { useTabRecord } from "./tabRecord";
import { wait } from "./wait";

const shows = vi.hoisted(() => [] as (() => void)[]);
vi.mock("@/platform/pages", () => ({
  onShow: (handler: () => void) => shows.push(handler),
  onHide: vi.fn(),
  onUnload: vi.fn(),
  usePage: () => ({ isInSight: true }),
}));
const show = () => shows.forEach((handler) => handler());

const signIn = (token: string) => useUserStore().$patch({ token });

/** A tab's record whose requests the test answers itself. */
function setUp(options = {}) {
  const answers: ((answer: ApiResponse<string>) => void)[] = [];
  const ask = () => new Promise<ApiResponse<string>>((resolve) => answers.push(resolve));
  const record = useTabRecord(ask, options);
  return {
    record,
    asked: () => answers.length,
    async answer(data: string, request = answers.length - 1) {
      answers[request]?.(data ? { code: 200, data } : { code: 501, data: "暂时不行" });
      await wait(0);
    },
  };
}

beforeEach(() => {
  shows.length = 0;
  setActivePinia(createPinia());
  signIn("小满");
});

test("ten shows on a slow line ask twice, and a failure keeps what there is", async () => {
  const { record, asked, answer } = setUp();
  for (let time = 0; time < 10; time++) show();
  expect(asked()).toBe(1);
  await answer("old");
  expect(asked()).toBe(2);
  await answer("");
  expect(record).toMatchObject({ data: "old", hasFailed: true });
  show();
  await answer("new");
  expect(record).toMatchObject({ data: "new", hasFailed: false });
});

test("the next user neither sees nor awaits what the last one has asked for", async () => {
  const { record, asked, answer } = setUp();
  show();
  await answer("小满's");
  show();
  signIn("浩然");
  expect(record.data).toBeUndefined();
  show();
  expect(asked()).toBe(3);
  await answer("浩然's");
  await answer("小满's again", 1);
  expect(record.data).toBe("浩然's");
});

test("what is everybody's stays, and what lasts is asked for until it is there", async () => {
  const { record, asked, answer } = setUp({ isCommon: true, isLasting: true });
  show();
  await answer("");
  show();
  await answer("cases");
  signIn("");
  show();
  expect(record.data).toBe("cases");
  expect(asked()).toBe(2);
});
