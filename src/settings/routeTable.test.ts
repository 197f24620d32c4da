import { expect, test } from "vitest";
import { appConfig } from "./appConfig";
import { routeTable } from "./routeTable";

test("pages stand in their order, area by area", () => {
  const areas: [string, number][] = [];
  for (const path of appConfig.pages) {
    const area = path.split("/")[1] ?? "";
    const last = areas.at(-1);
    if (last?.[0] === area) last[1]++;
    else areas.push([area, 1]);
  }
  expect(areas).toEqual([
    ["example", 5],
    ["home", 48],
    ["plan", 62],
    ["find", 41],
    ["my", 79],
    ["chat", 9],
    ["login", 8],
    ["mall", 5],
    ["common", 1],
  ]);
  expect(new Set(appConfig.pages).size).toBe(258);
  expect(appConfig.pages[0]).toBe(appConfig.entryPagePath);
});

test("pages differ from an ordinary one where they must", () => {
  const count = (test: (row: (typeof routeTable)[number]) => unknown) =>
    routeTable.filter(test).length;

  expect(routeTable.filter((row) => row.meta?.isTabBar).map((row) => row.path)).toEqual([
    "/pages/example/index",
    "/pages/example/plan",
    "/pages/example/find-new",
    "/pages/example/my",
    "/pages/chat/index/index",
  ]);
  expect(count((row) => row.meta?.isNative)).toBe(10);
  expect(count((row) => row.window?.navigationStyle === "custom")).toBe(55);
  expect(count((row) => row.window?.enablePullDownRefresh)).toBe(4);
  expect(count((row) => row.window?.navigationBarTitleText)).toBe(222);
  expect(count((row) => row.window?.navigationBarTitleText === "")).toBe(19);

  const subWindows = routeTable.flatMap((row) => row.window?.subWindows ?? []);
  expect(subWindows.map((subWindow) => subWindow.id)).toEqual([
    "preview-media_find-new",
    "preview-media_product-comment-detail",
    "preview-media_home-page",
    "preview-media_dynamic-details",
    "preview-media_dietitian-edit",
    "video-player",
  ]);
});
