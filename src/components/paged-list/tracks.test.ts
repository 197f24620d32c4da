/*
 * Checks how the places of rows are spread over lines, and over columns of uneven height.
 */
import { expect, test } from "vitest";
import { inColumns, inLines } from "./tracks";

test("rows stand in lines, or each in the shortest column", () => {
  expect(inLines(5, 2)).toEqual([[0, 1], [2, 3], [4]]);
  expect(inColumns([300, 200, 250, 150, 90], 2)).toEqual([
    [[0], [3], [4]],
    [[1], [2]],
  ]);
});
