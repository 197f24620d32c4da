import { beforeEach, expect, test, vi } from "vitest";
import { moveAfter, moveInAnyCase } from "./laterMoves";
import type { OpenedPage } from "./openedPage";
import { back, navigate, pageDrawn, relaunch, topPage } from "./pageStack";
import { installPageTable } from "./pageTable";

beforeEach(() => {
  vi.useFakeTimers();
  installPageTable({
    rows: ["/home", "/form", "/help"].map((path) => ({ path })),
    window: {},
    home: "/home",
    load: async () => ({}),
  });
  relaunch("/home");
});

function openForm(): OpenedPage {
  navigate("/form");
  const page = topPage();
  if (!page) throw new Error("No page");
  page.expose({});
  pageDrawn(page);
  return page;
}

const route = () => topPage()?.route;

test.each([
  ["stays", () => {}, "home", true],
  ["opens another page", () => navigate("/help"), "help", undefined],
  ["looks up another page", () => navigate("/help") && back(), "home", true],
  ["has gone back by himself", () => back(), "home", false],
])("the form goes back after its toast; the user %s", async (_, act, shown, isMoved) => {
  let answer: boolean | undefined;
  void moveAfter(openForm(), 800, back).then((moved) => (answer = moved));
  act();
  await vi.advanceTimersByTimeAsync(800);
  expect([route(), answer]).toEqual([shown, isMoved]);
  if (shown !== "help") return;
  back();
  await vi.advanceTimersByTimeAsync(0);
  expect([route(), answer]).toEqual(["home", true]);
});

test("a move in any case comes though its page is gone", async () => {
  openForm();
  void moveInAnyCase(1000, () => relaunch("/help"));
  back();
  await vi.advanceTimersByTimeAsync(1000);
  expect(route()).toBe("help");
});
