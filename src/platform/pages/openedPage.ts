import { markRaw, reactive } from "vue";
import { pageTable, type PageRow, type WindowSettings } from "./pageTable";
import { parseQuery, type Query } from "./query";

/** What the hooks of a page are called with. */
interface HookInput {
  show: [];
  ready: [];
  hide: [];
  unload: [];
  reachBottom: [];
  pageScroll: [place: { scrollTop: number }];
  pullDownRefresh: [];
  backPress: [];
  shareContent: [];
}
export type HookName = keyof HookInput;
export type PageHook<Name extends HookName> = (...input: HookInput[Name]) => unknown;

export interface SubWindowState {
  isShown: boolean;
  animation: string;
  duration: number;
}

/** One page that stands in the stack. The same path can stand there twice. */
export class OpenedPage {
  private static lastKey = 0;
  readonly key = ++OpenedPage.lastKey;
  private component: object | null = null;
  private bodyElement: HTMLElement | null = null;
  private layerElement: HTMLElement | null = null;
  private hasUnloaded = false;

  private readonly hooks: { [Name in HookName]?: Set<PageHook<Name>> } = {};
  private isShown = false;
  private isReady = false;

  /** What the page's frame follows. */
  readonly view: {
    query: string;
    window: WindowSettings;
    /** False until the page first stands on top: what lies beneath after a reload waits. */
    isStarted: boolean;
    isRefreshing: boolean;
    subWindows: Record<string, SubWindowState>;
  };

  constructor(
    readonly row: PageRow,
    query: string,
    private stoodOpen = false,
  ) {
    const window = { ...pageTable.window, ...row.window };
    markRaw(this);
    this.view = reactive({
      query,
      window,
      isStarted: false,
      isRefreshing: false,
      subWindows: Object.fromEntries(
        (window.subWindows ?? []).map(({ id }) => [
          id,
          { isShown: false, animation: "none", duration: 0 },
        ]),
      ),
    });
  }

  get route(): string {
    return this.row.path.slice(1);
  }
  get isTab(): boolean {
    return this.row.meta?.isTabBar === true;
  }
  get query(): Query {
    return parseQuery(this.view.query);
  }
  get title(): string {
    return this.view.window.navigationBarTitleText ?? "";
  }

  /** Not opened just now: it stood open before a reload, or is drawn anew. */
  get isRestored(): boolean {
    return this.stoodOpen;
  }

  /** The public methods of the page's component, once its code has loaded. */
  get exposed(): object | null {
    return this.component;
  }
  expose(component: unknown) {
    this.component = typeof component === "object" ? component : null;
  }

  /** At once if its component is there; after a reload, once the user has come back to it. */
  whenDrawn(act: () => void) {
    if (this.exposed) {
      act();
      return;
    }
    const release = this.hook("show", () => {
      release();
      act();
    });
  }

  /** The area that scrolls. */
  get body(): HTMLElement | null {
    return this.bodyElement;
  }
  /** Takes what stands over the page: it lies beside the scrolling area, not in it. */
  get layer(): HTMLElement | null {
    return this.layerElement;
  }
  attach({ body, layer }: { body: HTMLElement | null; layer: HTMLElement | null }) {
    this.bodyElement = body;
    this.layerElement = layer;
  }

  hook<Name extends HookName>(name: Name, handler: PageHook<Name>): () => void {
    const handlers: Set<PageHook<Name>> = (this.hooks[name] ??= new Set<never>());
    handlers.add(handler);
    return () => handlers.delete(handler);
  }

  /**
   * Runs the handlers in the order in which they came, and gives their answers. One that fails
   * is reported and doesn't keep the others, or the move that called them, from going on.
   */
  run<Name extends HookName>(name: Name, ...input: HookInput[Name]): unknown[] {
    const handlers: Iterable<PageHook<Name>> = this.hooks[name] ?? [];
    return [...handlers].map((handler) => {
      try {
        return handler(...input);
      } catch (error) {
        reportError(error);
        return undefined;
      }
    });
  }

  /** Tells the page that the user sees it, as soon as its component is there. */
  show() {
    if (!this.exposed || this.isShown) return;
    this.isShown = true;
    this.run("show");
    if (!this.isReady) {
      this.isReady = true;
      this.run("ready");
    }
  }

  hide() {
    if (!this.isShown) return;
    this.isShown = false;
    this.run("hide");
  }

  /** Its component is gone, and the next one hears all from the start. */
  startAnew() {
    this.component = null;
    this.stoodOpen = true;
    this.isShown = false;
    this.isReady = false;
  }

  /** The user sees it: it is on top, and the app in the foreground. */
  get isInSight(): boolean {
    return this.isShown;
  }
  get isClosed(): boolean {
    return this.hasUnloaded;
  }
  unload() {
    this.isShown = false;
    this.hasUnloaded = true;
    this.run("unload");
  }
}
