import { nextTick, onErrorCaptured, shallowRef, watch, type Component } from "vue";
import { lineReturns, lookForLine, noteArrival } from "../line";
import { warn } from "../log";
import { findNewRelease } from "../serverCheck";
import type { OpenedPage } from "./openedPage";
import { placeOf } from "./pageStack";
import { pageTable, type WindowSettings } from "./pageTable";

/** The code of a page and its sub-windows, and what becomes of one that doesn't load or draw. */
export function usePageContent(page: OpenedPage) {
  const content = shallowRef<Component>();
  /** What the content stands in. */
  const wrapper = shallowRef<Component | "div">("div");
  const subWindows = shallowRef<{ id: string; component: Component }[]>([]);
  const failure = shallowRef<"loading" | "drawing">();

  /** Sub-windows are made with their page, so that they hear what it tells them. */
  async function load() {
    failure.value = undefined;
    try {
      const [component, around, ...declared] = await Promise.all([
        pageTable.load(page.route),
        loadWrapper(page.view.window),
        ...(page.view.window.subWindows ?? []).map(async ({ id, path }) => ({
          id,
          component: await pageTable.load(path),
        })),
      ]);
      noteArrival(page.route);
      subWindows.value = declared;
      wrapper.value = around;
      content.value = component;
    } catch (error) {
      failure.value = "loading";
      lookForLine(page.route);
      warn("A page's code didn't load", page.route, error);
    }
  }
  void load();
  watch([() => placeOf(page), lineReturns], ([place]) => {
    if (place === "top" && failure.value === "loading") void load();
  });

  onErrorCaptured((_error, _component, origin) => {
    if (isDrawing(origin)) void nextTick(replaceBlank);
  });

  /** A part of a page may fail, and leaves the others standing. */
  function replaceBlank() {
    if (!content.value || !isBlank(page.exposed)) return;
    content.value = undefined;
    failure.value = "drawing";
    page.startAnew();
  }

  async function tryAgain() {
    await load();
    if (failure.value) await findNewRelease();
  }

  return { content, wrapper, subWindows, failure, tryAgain };
}

const loadWrapper = async (window: WindowSettings): Promise<Component | "div"> =>
  window.enablePullDownRefresh ? (await import("./PullDown.vue")).default : "div";

/** A build for users names the origin of an error by its number in Vue's reference. */
const isDrawing = (origin: string) =>
  /^(setup function|render function|component update)$|#runtime-(0|1|15)$/.test(origin);

/** Vue puts a comment in the place of what it can't draw. */
const isBlank = (component: object | null) =>
  component !== null && "$el" in component && component.$el instanceof Comment;
