import type { Page } from "@/types/page";

/** The page that a request asks for, with every mark of the end that replies may carry. */
export function pageOf<Row>(rows: Row[], pageIndex: number | string, pageSize: number | string) {
  const size = wholeNumber(pageSize);
  const start = (Math.max(1, wholeNumber(pageIndex)) - 1) * size;
  return {
    list: rows.slice(start, start + size),
    totalCount: rows.length,
    totalPageCount: size ? Math.ceil(rows.length / size) : 0,
    hasNextPage: start + size < rows.length,
  } satisfies Page<Row>;
}

const wholeNumber = (value: number | string) => Math.max(0, Math.trunc(Number(value)) || 0);

/** The rows that hold a text in one of their own; all of them for an empty one. */
export function matching<Row>(
  rows: Row[],
  search: string | undefined,
  textsOf: (row: Row) => (string | null | undefined)[],
): Row[] {
  const wanted = search?.trim().toLowerCase();
  if (!wanted) return rows;
  return rows.filter((row) => textsOf(row).some((text) => text?.toLowerCase().includes(wanted)));
}
