/*
 * Checks which platform move a route ends in, and with what address: the page functions are mocks,
 * and each test reads the one that should have been called. The token lives in the real storage,
 * while the sign-in prompt belongs to a mocked store. Both the token and the mocks are reset
 * before each test, so each starts signed out.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { storage } from "@/settings/storage";
import { linkInQuery } from "../webLink";
import { pathRouter, pathRouterBack, uniRouter, type OpenMode } from "./routing";

/**
 * Vitest lifts `vi.mock` above the imports, so the objects its factories use must be lifted too.
 */
const { pages, user } = vi.hoisted(() => ({
  pages: {
    openPages: vi.fn(),
    navigate: vi.fn(),
    redirect: vi.fn(),
    relaunch: vi.fn(),
    switchTab: vi.fn(),
    back: vi.fn(),
  },
  user: { LOGIN_TIP: vi.fn() },
}));
vi.mock("@/platform/pages", () => pages);
vi.mock("@/store", () => ({ useUserStore: () => user }));
vi.mock("./behaviourLog", () => ({ bdLog: vi.fn() }));

beforeEach(() => {
  // A reset also drops return values, such as the one that `openPages` gets in the last test.
  vi.resetAllMocks();
  storage.remove("token");
});

const web = "/pages/chat/web-view/web-view?url=";

test.each<[unknown, OpenMode | undefined, keyof typeof pages, string]>([
  ["/pages/my/a/a?id=1", undefined, "navigate", "/pages/my/a/a?id=1"],
  ["/pages/my/a/a", "redirect", "redirect", "/pages/my/a/a"],
  ["/pages/example/chat", "reLaunch", "relaunch", "/pages/example/chat"],
  // tab pages are switched to, with their query
  ["/pages/chat/index/index?id=1", "reLaunch", "switchTab", "/pages/chat/index/index?id=1"],
  ["pages/example/index", undefined, "navigate", "pages/example/index"],
  // a web address anywhere in the text
  [
    "见 HTTPS://a.example/x?y=1&z=#2, 谢谢",
    "redirect",
    "navigate",
    `${web}HTTPS://a.example/x?y=1&z=#2`,
  ],
  [
    `${web}https://a.example/%E5%B0%8F`,
    undefined,
    "navigate",
    `${web}https://a.example/%25E5%25B0%258F`,
  ],
  ["http://machine/x", undefined, "navigate", "http://machine/x"],
  // nothing to open
  [undefined, undefined, "switchTab", "/pages/example/index"],
])("%s (%s) opens by %s", (url, mode, move, target) => {
  uniRouter({ url: url as string }, mode);
  expect(pages[move]).toHaveBeenCalledExactlyOnceWith(target);
});

test("the web page reads the address as it was given", () => {
  const link = "https://a.example/%E5%B0%8F?a=1&b=%26#c^";
  // `encodeURI` turns "%26" into "%2526" and leaves "?", "&" and "#" alone. Reading all behind
  // "url=" and decoding it once therefore gives the same text back.
  uniRouter({ url: link });
  const opened: string = pages.navigate.mock.lastCall?.[0];
  expect(linkInQuery(opened.slice(opened.indexOf("?") + 1))).toBe(link);
});

test("a gated page asks signed-out users to sign in", () => {
  pathRouter({ url: "/pages/my/a/a" });
  expect(user.LOGIN_TIP).toHaveBeenCalledWith(true);
  expect(pages.navigate).not.toHaveBeenCalled();
  pathRouter({ url: "/pages/login/b/b" }, false);
  storage.write("token", "T1");
  pathRouter({ url: "/pages/my/a/a" });
  // The first gated call left no entry: it was refused, not put off until sign-in.
  expect(pages.navigate.mock.calls).toEqual([["/pages/login/b/b"], ["/pages/my/a/a"]]);
});

test("back, or to a base page when nothing is beneath", () => {
  pages.openPages.mockReturnValue([{}]);
  pathRouterBack();
  // Home is a tab page, so it is switched to although the mode asked for is "reLaunch".
  expect(pages.switchTab).toHaveBeenCalledWith("/pages/example/index");
  pathRouterBack("/pages/example/chat");
  expect(pages.relaunch).toHaveBeenCalledWith("/pages/example/chat");
  pages.openPages.mockReturnValue([{}, {}]);
  pathRouterBack("/pages/example/chat");
  expect(pages.back).toHaveBeenCalledOnce();
});
