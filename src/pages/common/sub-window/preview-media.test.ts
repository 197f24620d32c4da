/*
 * Drives the mounted viewer through the app's event bus, with its sub-window faked. Spies on the
 * media prototype write each play and pause, with the element's src, into one shared log. The open
 * helper empties that log, sends the message and returns what was logged since, so each
 * expectation covers a single step.
 */
import { flushPromises, mount } from "@vue/test-utils";
import { beforeEach, expect, test, vi } from "vitest";
import { ref } from "vue";
import { appEvents } from "@/common/appEvents";
import PreviewMedia from "./preview-media.vue";

const isShown = ref(true);
// Vitest lifts this call above the imports. The factory reads isShown inside useSubWindow alone,
// so the ref exists by the time it is needed.
vi.mock("@/platform/pages", () => ({
  useSubWindow: () => ({ id: "mine", isShown }),
  onBackPress: vi.fn(),
  onHide: vi.fn(),
}));
vi.mock("@/store", () => ({ useSystemStore: () => ({ statusBar: 20 }) }));

const heard: string[] = [];
/**
 * A function and not an arrow, because this must be the media element whose method was called.
 */
const note = (word: string) =>
  function (this: HTMLMediaElement) {
    heard.push(`${word} ${this.getAttribute("src")}`);
    return Promise.resolve();
  };

/** A video between pictures, then another one; kinds as numbers, keys as texts. */
const previewList = [1, 0, 1, 0].map((kind, place) => ({ kind, url: `${place}` }));
async function open(currentIndex: number, change: { list?: object[]; subWindowId?: string } = {}) {
  heard.length = 0;
  appEvents.emit("getPreviewMediaMsg", {
    previewList: change.list ?? previewList,
    mediaTypeKey: "kind",
    mediaUrlKey: "url",
    mediaVideoKey: "0",
    mediaImageKey: "1",
    currentIndex,
    subWindowId: change.subWindowId ?? "mine",
  });
  await flushPromises();
  return [...heard];
}

beforeEach(() => {
  isShown.value = true;
  vi.spyOn(HTMLMediaElement.prototype, "play").mockImplementation(note("play"));
  vi.spyOn(HTMLMediaElement.prototype, "pause").mockImplementation(note("pause"));
});

test("a video plays when its slide comes up, and stops when it goes", async () => {
  const viewer = mount(PreviewMedia);
  const closed = vi.fn();
  appEvents.on("watchPreviewMediaClose", closed);

  expect(await open(1)).toEqual(["play 1"]);
  expect(viewer.text()).toBe("2/4");
  expect(await open(3)).toEqual(["pause 1", "play 3"]);
  expect(await open(3)).toEqual([]);
  expect(await open(0)).toEqual(["pause 3"]);
  // The shortened list starts with the video of url 1, so the unchanged index 0 now means another
  // item, which must play.
  expect(await open(0, { list: previewList.slice(1) })).toEqual(["play 1"]);

  await viewer.get("[aria-label=关闭]").trigger("click");
  expect(heard.at(-1)).toBe("pause 1");
  expect(closed).toHaveBeenCalledExactlyOnceWith({ subWindowId: "mine" });
  viewer.unmount();
});

test("what another page shows isn't played here", async () => {
  const viewer = mount(PreviewMedia);
  expect(await open(1, { subWindowId: "other" })).toEqual([]);
  expect(viewer.findAll("video")).toHaveLength(0);
  isShown.value = false;
  expect(await open(1)).toEqual([]);
  viewer.unmount();
});
