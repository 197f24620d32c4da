import { expect, test } from "vitest";
import type { ApiResponse } from "@/api";
import { storage } from "@/settings/storage";
import type { Page } from "@/types/page";
import { createPagedList } from "./pagedList";
import { wait } from "./wait";

interface Row {
  id: number;
}
type Answer = ApiResponse<Page<Row>>;

const refused: Answer = { code: 501, data: "暂时不行" };
const page = (ids: number[], marks: Omit<Page<Row>, "list"> = {}): Answer => ({
  code: 200,
  data: { list: ids.map((id) => ({ id })), ...marks },
});

/** A list of two rows a page whose requests the test answers itself. */
function setUp(options: { search?: { text: string }; replaces?: () => boolean } = {}) {
  const asked: { page: number; text?: string }[] = [];
  const resolvers: ((answer: Answer) => void)[] = [];
  const list = createPagedList({
    query: () => ({ text: options.search?.text }),
    ask: (pageIndex, { text }) => {
      asked.push({ page: pageIndex, text });
      return new Promise<Answer>((resolve) => resolvers.push(resolve));
    },
    last: "hasNextPage",
    id: ({ id }) => id,
    replaces: options.replaces,
  });

  async function answer(reply: Answer, request = -1) {
    resolvers.at(request)?.(reply);
    await wait(0);
  }
  const ids = () => list.rows.map(({ id }) => id);
  async function remove(id: number) {
    const row = list.rows.find((row) => row.id === id);
    if (row) await list.remove(row);
  }
  return { list, asked, answer, ids, remove };
}

const more = { hasNextPage: true };

test("pages are asked for one at a time, and known rows aren't added again", async () => {
  const { list, asked, answer, ids } = setUp();
  void list.more();
  void list.more();
  await answer(page([1, 2], more));
  list.rows.unshift({ id: 9 });
  void list.more();
  await answer(page([2, 3]));
  await list.more();
  expect(asked.map(({ page }) => page)).toEqual([1, 2]);
  expect(ids()).toEqual([9, 1, 2, 3]);
  expect(list.state).toBe("end");
});

test("rows without an id are all shown, and told apart by their places", async () => {
  const list = createPagedList({
    ask: async (): Promise<ApiResponse<Page<{ id?: string }>>> => ({
      code: 200,
      data: { list: [{}, {}], hasNextPage: true },
    }),
    last: "hasNextPage",
    id: ({ id }) => id,
  });
  await list.more();
  await list.more();
  expect(list.rows.map((_, place) => list.keyOf(place))).toEqual([0, 1, 2, 3]);
});

test("a new search drops the answer to the last one, and later pages repeat it", async () => {
  const search = { text: "粥" };
  const { list, asked, answer, ids } = setUp({ search });
  void list.reload();
  search.text = "面";
  void list.reload();
  await answer(page([5, 6], more), 1);
  await answer(page([1, 2]), 0);
  search.text = "面包";
  void list.more();
  expect(asked.at(-1)).toMatchObject({ page: 2, text: "面" });
  expect(ids()).toEqual([5, 6]);
});

test("a page that failed is offered again", async () => {
  const { list, asked, answer, ids } = setUp();
  void list.more();
  await answer(page([1, 2], more));
  void list.more();
  await answer(refused);
  expect(list.state).toBe("failed");
  void list.more();
  await answer(page([3]));
  expect(asked.map(({ page }) => page)).toEqual([1, 2, 2]);
  expect(ids()).toEqual([1, 2, 3]);
});

test("after a removal no row is skipped", async () => {
  const { list, asked, answer, ids, remove } = setUp();
  void list.more();
  await answer(page([1, 2], more));
  void list.more();
  void remove(1); // drops the second page, which may hold the old order
  expect(asked.at(-1)?.page).toBe(1);
  await answer(page([2, 3], more));
  void list.more();
  await answer(page([4, 5]));
  expect(ids()).toEqual([2, 3, 4, 5]);
  void remove(5);
  expect(list.state).toBe("end");
});

test("a refresh shows the old rows until the new ones have come, and when none do", async () => {
  const { list, asked, answer, ids, remove } = setUp();
  void list.more();
  await answer(page([1, 2], more));
  void list.refresh();
  await answer(refused);
  expect([ids(), list.state]).toEqual([[1, 2], "more"]);
  void list.refresh();
  void remove(2);
  expect(asked.at(-1)?.page).toBe(1);
  await answer(page([3, 1]));
  expect(ids()).toEqual([3, 1]);
});

test("a refresh brings all pages that were read, and the next one follows them", async () => {
  const { list, asked, answer, ids } = setUp();
  void list.more();
  await answer(page([1, 2], more));
  void list.more();
  await answer(page([3, 4], more));
  void list.refresh();
  expect(asked.slice(2).map(({ page }) => page)).toEqual([1, 2]);
  await answer(page([2, 3], more), -2);
  expect(ids()).toEqual([1, 2, 3, 4]);
  await answer(page([4, 5], more));
  expect([ids(), list.state]).toEqual([[2, 3, 4, 5], "more"]);
  void list.more();
  expect(asked.at(-1)?.page).toBe(3);
});

test("where each page takes the place of the last, only its rows are shown", async () => {
  const { list, answer, ids } = setUp({ replaces: () => true });
  void list.more();
  await answer(page([1, 2], more));
  void list.more();
  await answer(page([2, 3], more));
  expect(ids()).toEqual([2, 3]);
});

test.each([
  ["hasNextPage", { hasNextPage: false }],
  ["totalPageCount", { totalPageCount: 1 }],
  ["totalCount", { totalCount: 2 }],
  [{ pageSize: 3 }, {}],
] as const)("the last page is told by %o", async (last, marks) => {
  const ends = async (answer: Answer) => {
    const list = createPagedList({ ask: async () => answer, last });
    await list.more();
    return list.state;
  };
  const moreMarks = { hasNextPage: true, totalPageCount: 2, totalCount: 4 };
  expect(await ends(page([1, 2], marks))).toBe("end");
  expect(await ends(page([1, 2, 3], moreMarks))).toBe("more");
  expect(await ends(page([], moreMarks))).toBe("end");
});

test("a visitor's rows are asked for anew after his sign-in, a member's page that failed again", async () => {
  storage.remove("token");
  const { list, asked, answer, ids } = setUp();
  void list.more();
  await answer(page([1, 2], more));
  void list.catchUp();
  expect(asked).toHaveLength(1);

  storage.write("token", "T1");
  void list.catchUp();
  await answer(page([3, 4], more));
  expect(ids()).toEqual([3, 4]);

  void list.more();
  await answer(refused);
  void list.catchUp();
  await answer(page([5]));
  expect(asked.map(({ page }) => page)).toEqual([1, 1, 2, 2]);
  expect(ids()).toEqual([3, 4, 5]);
});
