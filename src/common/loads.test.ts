import { createPinia, setActivePinia } from "pinia";
import { beforeEach, expect, test, vi } from "vitest";
import { nextTick } from "vue";
import { $baseUrl, $http, answered, unprompted } from "@/api";
import type { HttpService } from "@/platform/phone";
import { storage } from "@/settings/storage";
import { useUserStore } from "@/store";
import { loadOnce } from "./loads";

const { request, page, shows } = vi.hoisted(() => ({
  request: vi.fn<HttpService["request"]>(),
  page: { isInSight: true },
  shows: new Set<() => void>(),
}));
vi.mock("@/platform/phone", () => ({ phone: { http: { request } } }));
vi.mock("@/platform/pages", () => ({
  openPages: () => [],
  onShow: (hook: () => void) => shows.add(hook),
  usePage: () => page,
}));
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

test("a page out of sight asks again once it shows", async () => {
  await signIn();
  page.isInSight = false;
  request.mockRejectedValueOnce(new Error("offline"));
  const load = setUp();
  await vi.advanceTimersByTimeAsync(20_000);
  expect(load).toHaveBeenCalledTimes(1);
  page.isInSight = true;
  for (const show of shows) show();
  expect(load).toHaveBeenCalledTimes(2);
});

test("after each of several short breaks it is there within 2 s, though something else never comes", async () => {
  await signIn();
  let isBroken = false;
  request.mockImplementation(async ({ url }) => {
    if (url === location.pathname) return { statusCode: 200, data: "<html>" };
    if (isBroken || url.includes("weather")) throw new Error("cut off");
    return { statusCode: 200, data: { code: 200, data: [] } };
  });
  loadOnce(() =>
    answered(
      $http(unprompted({ ...$baseUrl.selectSlide, url: "/weather" }), { type: "PointMall" }),
    ),
  );
  await vi.advanceTimersByTimeAsync(20_000);

  for (let breaks = 0; breaks < 5; breaks++) {
    isBroken = true;
    const load = setUp();
    await vi.advanceTimersByTimeAsync(100);
    isBroken = false;
    await vi.advanceTimersByTimeAsync(2000);
    expect(load).toHaveBeenCalledTimes(2);
  }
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
