import { expect, test } from "vitest";
import { appConfig } from "./appConfig";
import { routeTable } from "./routeTable";

test("each path stands once, and those of the tab bar are tab pages", () => {
  const paths = routeTable.map(({ path }) => path);
  expect(paths.filter((path, place) => paths.indexOf(path) !== place)).toEqual([]);
  const tabs = routeTable.filter(({ meta }) => meta?.isTabBar).map(({ path }) => path.slice(1));
  const inBar = appConfig.tabBar.list.map(({ pagePath }) => pagePath);
  expect(tabs.sort()).toEqual([...inBar].sort());
  expect(inBar).toContain(appConfig.entryPagePath);
});
