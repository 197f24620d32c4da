/*
 * Checks how lists are cut into pages and searched, mainly with input at the edges.
 */
import { expect, test } from "vitest";
import { matching, pageOf } from "./lists";

const rows = Array.from({ length: 7 }, (_, index) => index + 1);

// Page "x" counts as page 1. Size 0 gives an empty page that still has a next one, since 0 < 7.
test.each([
  ["1", "3", [1, 2, 3], true],
  [3, 3, [7], false],
  [4, 3, [], false],
  ["x", 7, rows, false],
  [1, 0, [], true],
])("page %s of %s rows each", (pageIndex, pageSize, list, hasNextPage) => {
  expect(pageOf(rows, pageIndex, pageSize)).toMatchObject({ list, hasNextPage, totalCount: 7 });
});

test("a search finds a text in any field, whatever its case", () => {
  const foods = [
    { name: "全麦面包", brand: "Duvize" },
    { name: "燕麦粥", brand: null },
  ];
  const found = (search?: string) =>
    matching(foods, search, ({ name, brand }) => [name, brand]).map(({ name }) => name);
  // Spaces around the search don't count, and the null brand of the other food is passed over.
  expect(found(" duvize ")).toEqual(["全麦面包"]);
  expect(found("麦")).toEqual(["全麦面包", "燕麦粥"]);
  expect(found()).toHaveLength(2);
});
