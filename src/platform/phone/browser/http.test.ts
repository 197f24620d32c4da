/*
 * Runs the HTTP service against a mocked `fetch` and checks both what is sent and how each kind of
 * answer or silence comes back. The time limit is tested with a false clock, the leaving of the
 * app with the window's own page events.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { browserHttp } from "./http";

const fetch = vi.fn<typeof globalThis.fetch>();
beforeEach(() => {
  vi.stubGlobal("fetch", fetch);
  // A response's body can be read only once, so a test that makes several requests has to queue
  // answers of its own.
  fetch.mockReset().mockResolvedValue(new Response('{"code":200}'));
});

const get = (url: string, data = {}) =>
  browserHttp.request({ url, method: "GET", header: { token: "t" }, data });

test.each([
  ["/a", {}, "/a"],
  [
    "/a",
    { id: 0, text: "早 & 晚", none: undefined, nil: null },
    "/a?id=0&text=%E6%97%A9%20%26%20%E6%99%9A",
  ],
  ["/a?b=1", { form: { x: 1 }, empty: "" }, "/a?b=1&form=%7B%22x%22%3A1%7D&empty="],
])("the data of a GET travels in the query: %s %j", async (url, data, sent) => {
  await get(url, data);
  expect(fetch).toHaveBeenCalledWith(sent, expect.objectContaining({ cache: "no-store" }));
  expect(fetch.mock.lastCall?.[1]?.body).toBeUndefined();
});

test("a POST sends JSON, also a list", async () => {
  await browserHttp.request({ url: "/a?b=1", method: "POST", header: {}, data: [1, 2] });
  expect(fetch).toHaveBeenCalledWith("/a?b=1", expect.objectContaining({ body: "[1,2]" }));
});

test("an error status and a text are answers, no answer is a failure", async () => {
  fetch.mockResolvedValueOnce(new Response("Bad gateway", { status: 502 }));
  expect(await get("/a")).toEqual({ statusCode: 502, data: "Bad gateway" });

  fetch.mockRejectedValueOnce(new TypeError("Failed to fetch"));
  await expect(get("/a")).rejects.toThrow("网络连接失败");

  vi.useFakeTimers();
  // Like the real one, this `fetch` ends on the abort signal; nothing else settles it.
  fetch.mockImplementationOnce(
    (_, options) =>
      new Promise((_, reject) => options?.signal?.addEventListener("abort", () => reject())),
  );
  // The expectation is attached before the clock moves, so the rejection finds a handler.
  const unanswered = expect(get("/a")).rejects.toThrow("请求超时");
  vi.advanceTimersByTime(60_000);
  await unanswered;
  vi.useRealTimers();
});

test("while the browser leaves the app, a request neither fails nor succeeds", async () => {
  fetch.mockRejectedValueOnce(new TypeError("Failed to fetch"));
  window.dispatchEvent(new Event("pagehide"));
  let isOver = false;
  const request = get("/a").catch(() => (isOver = true));
  // Real time passes here, enough for the failure to come through if nothing held it back.
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(isOver).toBe(false);
  // The page is back, so the failure that was held is now delivered.
  window.dispatchEvent(new Event("pageshow"));
  await request;
  expect(isOver).toBe(true);
});
