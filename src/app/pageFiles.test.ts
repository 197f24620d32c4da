/*
 * Compares the route table with the globbed page files in both directions, so a row without a file
 * fails as well.
 */
import { expect, test } from "vitest";
import { routeTable } from "@/settings/routeTable";
import { pageFiles } from "./pageFiles";

test("every page and sub-window has its file, and every file its row", () => {
  // Sub-window paths are listed without their leading slash.
  const paths = routeTable.flatMap(({ path, window }) => [
    path,
    ...(window?.subWindows ?? []).map((subWindow) => `/${subWindow.path}`),
  ]);
  const files = new Set(paths.map((path) => `/src${path}.vue`));
  files.delete("/src/pages/example/index.vue"); // it comes with the app
  expect(Object.keys(pageFiles).sort()).toEqual([...files].sort());
});
