import { reactive, ref, shallowRef } from "vue";
import { answered, messageOf, type ApiResponse } from "@/api";
import { isSignedIn } from "@/settings/storage";
import type { Page } from "@/types/page";
import { lastAsked } from "./lastAsked";
import { showToast } from "./ults/toast";

/** How the last page is told: by a mark of the reply, or by falling short of its size. */
type LastPage = Exclude<keyof Page<unknown>, "list"> | { pageSize: number };

interface Options<Row, Reply, Query> {
  /** Tab, search and sort: read when the list begins anew, and repeated by its later pages. */
  query?: () => Query;
  /** The first page is 1. */
  ask: (pageIndex: number, query: Query) => Promise<ApiResponse<Reply>>;
  /** The field of the reply that holds the page, where the reply itself isn't one. */
  within?: string;
  last: LastPage;
  /** Rows that have one are never shown twice. */
  id?: (row: Row) => string | number | null | undefined;
  /** What the toast of a refused page says before the server's words; without it there is none. */
  refusal?: string;
  /** True while each page takes the place of the one before. */
  replaces?: () => boolean;
}

export interface PagedList<Row, Reply = unknown> {
  /** Whoever shows them may change them, and put new ones in front. */
  readonly rows: Row[];
  /** What tells a row from all others. */
  keyOf(place: number): string | number;
  readonly state: "more" | "loading" | "failed" | "end";
  /** Each page takes the place of the one before. */
  readonly isPageAlone: boolean;
  /** The last reply that counted, for what it says beside its rows: a total, a balance. */
  readonly reply: Reply | undefined;
  /** Empties the list and begins anew: another tab, a search. */
  reload(): Promise<void>;
  /** Asks anew for all pages that are shown, and keeps them until these have come: nobody loses his place. */
  refresh(): Promise<void>;
  /** Asks for the next page, or again for the one that failed. */
  more(): Promise<void>;
  /** Asks again for a page that failed, and anew for what a visitor was answered who has signed in. */
  catchUp(): Promise<void>;
  /** Takes out a row that the server has deleted, and fetches the one that moved up behind it. */
  remove(row: Row): Promise<void>;
}

type RowOf<Reply, Field extends string> = (
  Field extends keyof Reply ? Reply[Field] : Reply
) extends Page<infer Row> | null
  ? Row
  : never;

/**
 * A list that the server gives page by page, for `paged-list` to show. The page says what to ask
 * for, how the last page is told and what a row's id is:
 *
 *     const notices = createPagedList({
 *       query: () => ({ informType: tab.value }), // read at each reload; later pages repeat it
 *       ask: (index, query) => $http($baseUrl.selectUserLog, { ...query, index, max: 10 }),
 *       last: "totalPageCount", // or "totalCount", "hasNextPage", { pageSize: 10 }
 *       id: ({ id }) => id,
 *     });
 *     watch(tab, notices.reload);
 *
 *     <PagedList v-slot="{ row }" :list="notices" empty="暂无消息...">
 *       <NoticeRow :notice="row" @deleted="notices.remove(row)" />
 *     </PagedList>
 */
export function createPagedList<Reply, Query = undefined, Field extends string = "">(
  options: Options<RowOf<Reply, Field>, Reply, Query> & { within?: Field },
): PagedList<RowOf<Reply, Field>, Reply>;

export function createPagedList<Row>({
  query: readQuery = () => undefined,
  ask,
  within = "",
  last,
  id: idOf = () => undefined,
  refusal,
  replaces = () => false,
}: Options<Row, unknown, unknown>): PagedList<Row> {
  const rows = reactive<unknown[]>([]) as Row[];
  const state = ref<PagedList<Row>["state"]>("more");
  const reply = shallowRef<unknown>();

  /** What the shown pages have in common. */
  let begun: { query: unknown } | undefined;
  let pagesLoaded = 0;
  let settled = state.value;
  let isForVisitor = false;
  let isRefreshing = false;
  const begin = lastAsked();

  /** A refresh asks for the pages before that one too. */
  async function load(pageIndex: number, from: { query: unknown }, refreshes = false) {
    const isNewest = begin();
    isRefreshing = refreshes;
    state.value = "loading";
    if (refreshes || pageIndex === 1) isForVisitor = !isSignedIn();
    const asked = refreshes
      ? Array.from({ length: pageIndex }, (_, place) => place + 1)
      : [pageIndex];
    const answers = await Promise.all(asked.map((index) => answered(ask(index, from.query))));
    if (!isNewest()) return;

    const refused = answers.find(({ code }) => code !== 200);
    if (refused) {
      if (!refreshes) settled = "failed";
      const isRefusal = refused.data !== undefined;
      if (isRefusal && refusal !== undefined) showToast(refusal + messageOf(refused.data));
    } else {
      begun = from;
      pagesLoaded = pageIndex;
      if (refreshes || replaces()) rows.length = 0;
      for (const { data } of answers) {
        const page = pageIn<Row>(data, within);
        reply.value = data;
        rows.push(...unknownOf(page.list ?? []));
        settled = isLast(last, page, pageIndex, rows.length) ? "end" : "more";
      }
    }
    isRefreshing = false;
    state.value = settled;
  }

  function unknownOf(loaded: Row[]): Row[] {
    const known = new Set(rows.map(idOf));
    return loaded.filter((row) => {
      const id = idOf(row);
      return id == null || (!known.has(id) && known.add(id));
    });
  }

  function reload() {
    rows.length = 0;
    pagesLoaded = 0;
    settled = "more";
    begun = { query: readQuery() };
    return load(1, begun);
  }

  function refresh() {
    const shown = replaces() ? 1 : Math.max(1, pagesLoaded);
    return rows.length > 0 ? load(shown, { query: readQuery() }, true) : reload();
  }

  async function more() {
    if (state.value === "loading" || state.value === "end") return;
    await (begun ? load(pagesLoaded + 1, begun) : reload());
  }

  return {
    rows,
    keyOf(place) {
      const row = rows[place];
      return (row !== undefined && idOf(row)) || place;
    },
    get state() {
      return state.value;
    },
    get isPageAlone() {
      return replaces();
    },
    get reply() {
      return reply.value;
    },
    reload,
    refresh,
    more,

    async catchUp() {
      if (isForVisitor && isSignedIn()) await refresh();
      else if (state.value === "failed") await more();
    },

    async remove(row) {
      const place = rows.indexOf(row);
      if (place < 0) return;
      rows.splice(place, 1);
      if (isRefreshing) return refresh();
      if (state.value === "end" || !begun) return;
      pagesLoaded = Math.max(0, pagesLoaded - 1);
      await load(pagesLoaded + 1, begun);
    },
  };
}

const pageIn = <Row>(reply: unknown, field: string) =>
  ((field ? Reflect.get(Object(reply), field) : reply) ?? {}) as Partial<Page<Row>>;

/** An empty page ends every list, whatever its marks say. */
function isLast(
  last: LastPage,
  page: Partial<Page<unknown>>,
  pageIndex: number,
  shown: number,
): boolean {
  const size = page.list?.length ?? 0;
  if (size === 0) return true;
  if (typeof last === "object") return size < last.pageSize;
  if (last === "hasNextPage") return !page.hasNextPage;
  if (last === "totalCount") return shown >= (page.totalCount ?? 0);
  return pageIndex >= (page.totalPageCount ?? 0);
}
