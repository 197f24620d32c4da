import { beforeEach, expect, test, vi } from "vitest";
import { installPageTable } from "./pageTable";
import {
  back,
  hideTopPage,
  leaveTopPage,
  navigate,
  pageDrawn,
  redirect,
  relaunch,
  renewPages,
  restoreStack,
  showTopPage,
  stackedPages,
  stackSnapshot,
  switchTab,
  topPage,
} from "./pageStack";

const tab = { isQuit: true, isTabBar: true } as const;
const calls: string[] = [];

/** Stands in for the frame: draws the top page and notes what its hooks hear. */
function draw() {
  const page = topPage();
  if (!page || page.exposed) return;
  const name = page.route;
  for (const hook of ["show", "ready", "hide", "unload"] as const) {
    page.hook(hook, () => calls.push(`${name} ${hook}`));
  }
  page.expose({});
  pageDrawn(page);
}

function heard(move: () => unknown): string[] {
  calls.length = 0;
  move();
  draw();
  return [...calls];
}

const routes = () => stackedPages().map((page) => page.route);

beforeEach(() => {
  installPageTable({
    rows: [
      { path: "/home", meta: tab },
      { path: "/plan", meta: tab },
      { path: "/weigh" },
      { path: "/note" },
    ],
    window: {},
    home: "/home",
    load: () => Promise.reject(new Error("Nothing is drawn here")),
  });
  relaunch("/home");
  draw();
});

test("every move tells the pages in the order of a phone", () => {
  expect(heard(() => navigate("/weigh?id=1"))).toEqual(["home hide", "weigh show", "weigh ready"]);
  expect(heard(() => navigate("/weigh?id=2"))).toEqual(["weigh hide", "weigh show", "weigh ready"]);
  expect(routes()).toEqual(["home", "weigh", "weigh"]);
  expect(topPage()?.query).toEqual({ id: "2" });
  expect(heard(() => back())).toEqual(["weigh unload", "weigh show"]);
  expect(heard(() => redirect("/note"))).toEqual(["weigh unload", "note show", "note ready"]);
  expect(heard(() => switchTab("/plan"))).toEqual(["note unload", "plan show", "plan ready"]);
  expect(heard(() => switchTab("/home?from=push"))).toEqual(["plan hide", "home show"]);
  expect(topPage()?.query).toEqual({ from: "push" });
  expect(heard(() => relaunch("/note"))).toEqual([
    "home unload",
    "plan unload",
    "note show",
    "note ready",
  ]);
});

test("refused moves change nothing", () => {
  navigate("/weigh");
  const before = [...stackedPages()];
  const refused = [
    navigate("/nowhere"),
    navigate("/plan"),
    redirect("/plan"),
    switchTab("/note"),
    relaunch("/nowhere"),
  ];
  expect(refused).toEqual(Array(5).fill(false));
  expect(stackedPages()).toEqual(before);
});

test("going back stops at the last page, then leads home, then out of the app", () => {
  navigate("/weigh");
  navigate("/note");
  back(9);
  expect(routes()).toEqual(["home"]);
  relaunch("/note");
  expect(back()).toBe(false);
  expect(leaveTopPage()).toBe(true);
  expect(routes()).toEqual(["home"]);
  expect(leaveTopPage()).toBe(false);
});

test("the top page hides and shows with the app, and a failing hook stops nothing", () => {
  const reported = vi.fn();
  vi.stubGlobal("reportError", reported);
  topPage()?.hook("hide", () => {
    throw new Error("lost");
  });
  expect(heard(hideTopPage)).toEqual(["home hide"]);
  expect(heard(showTopPage)).toEqual(["home show"]);
  expect(reported).toHaveBeenCalledOnce();
});

test("a snapshot brings the stack back, without pages that are gone", () => {
  navigate("/weigh?note=100%25");
  navigate("/note");
  const snapshot = [...stackSnapshot(), { route: "gone", query: "" }];
  relaunch("/plan");
  restoreStack(snapshot);
  expect(routes()).toEqual(["home", "weigh", "note"]);
  expect(stackedPages()[1]?.query).toEqual({ note: "100%25" });
  expect(stackedPages().map((page) => page.view.isStarted)).toEqual([false, false, true]);
  expect(topPage()?.isRestored).toBe(true);
  navigate("/note");
  expect(topPage()?.isRestored).toBe(false);
});

test("another user's pages are made anew where they stand, the form over them stays", () => {
  switchTab("/plan");
  draw();
  navigate("/weigh?id=1");
  draw();
  navigate("/note");
  draw();
  const form = topPage();
  expect(heard(() => renewPages(form))).toEqual(["weigh unload", "home unload", "plan unload"]);
  expect(topPage()).toBe(form);
  expect(heard(back)).toEqual(["note unload", "weigh show", "weigh ready"]);
  expect(stackSnapshot()).toEqual([
    { route: "plan", query: "" },
    { route: "weigh", query: "id=1" },
  ]);
});
