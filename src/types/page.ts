/** One page of a list, as replies carry it. Each list fills some of the marks of its end. */
export interface Page<Row> {
  list: Row[] | null;
  totalCount?: number | null;
  totalPageCount?: number | null;
  hasNextPage?: boolean | null;
}
