import { createPinia, setActivePinia } from "pinia";
import { beforeEach, expect, test, vi } from "vitest";
import { nextTick } from "vue";
import { $baseUrl, $http, answered, unprompted } from "@/api";
import type { HttpService } from "@/platform/phone";
import { storage } from "@/settings/storage";
import { useUserStore } from "@/store";
import { loadOnce } from "./loads";

const { request } = vi.hoisted(() => ({ request: vi.fn<HttpService["request"]>() }));
vi.mock("@/platform/phone", () => ({ phone: { http: { request } } }));
vi.mock("@/platform/pages", () => ({ openPages: () => [] }));
vi.mock("@/platform/overlays", () => ({ showToast: vi.fn() }));

const answerWith = (data: unknown) => request.mockResolvedValue({ statusCode: 200, data });

async function signIn() {
  storage.write("token", "T1");
  useUserStore().signIns += 1;
  await nextTick();
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.resetAllMocks();
  localStorage.clear();
  setActivePinia(createPinia());
  answerWith({ code: 200, data: [] });
});

/** Counts its runs. */
function setUp() {
  const load = vi.fn(() =>
    answered($http(unprompted($baseUrl.selectSlide), { type: "PointMall" })),
  );
  loadOnce(load);
  return load;
}

test("what a visitor was answered is asked for again after his sign-in, and only then", async () => {
  const load = setUp();
  await signIn();
  expect(load).toHaveBeenCalledTimes(2);
  await signIn();
  expect(load).toHaveBeenCalledTimes(2);
});

test("so is what the server refused since it had ended the sign-in", async () => {
  storage.write("token", "T0");
  answerWith({ code: 401, data: "请登录" });
  const load = setUp();
  await vi.advanceTimersByTimeAsync(0);
  await signIn();
  expect(load).toHaveBeenCalledTimes(2);
});

test.each([
  ["no answer", () => request.mockRejectedValue(new Error("offline"))],
  ["a page in place of the answer", () => answerWith("<html>Wi-Fi sign-in</html>")],
])("after %s it is asked for again once the line is back", async (_, lose) => {
  await signIn();
  lose();
  const load = setUp();
  await vi.advanceTimersByTimeAsync(0);
  request.mockRejectedValue(new Error("offline"));
  await vi.advanceTimersByTimeAsync(20_000);
  expect(load).toHaveBeenCalledTimes(1);

  answerWith({ code: 200, data: [] });
  await vi.advanceTimersByTimeAsync(600_000);
  expect(load).toHaveBeenCalledTimes(2);
});

test("what gets lost again and again on a line that stands is asked for ever more seldom", async () => {
  await signIn();
  request.mockImplementation(async ({ url }) => {
    if (url === location.pathname) return { statusCode: 200, data: "<html>" };
    throw new Error("cut off");
  });
  const load = setUp();
  await vi.advanceTimersByTimeAsync(600_000);
  expect(load.mock.calls.length).toBeLessThan(20);
});
