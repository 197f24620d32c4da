import { expect, test } from "vitest";
import { routeTable } from "@/settings/routeTable";
import { pageFiles } from "./pageFiles";

test("every page and sub-window of the route table has its file", () => {
  const paths = routeTable.flatMap(({ path, window }) => [
    path,
    ...(window?.subWindows ?? []).map((subWindow) => `/${subWindow.path}`),
  ]);
  const missing = paths.filter(
    (path) => path !== "/pages/example/index" && !pageFiles[`/src${path}.vue`],
  );
  expect(missing).toEqual([]);
});
