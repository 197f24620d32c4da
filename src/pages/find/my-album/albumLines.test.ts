import { expect, test } from "vitest";
import type { AlbumEntry } from "@/types/personalHomepage";
import { albumLines } from "./albumLines";

const entries = (days: string) =>
  days.split("").map((date, place) => ({ id: String(place), date }) as AlbumEntry);

test("a day goes on over the end of a page, and the next one begins a line", () => {
  const [firstPage, secondPage] = [entries("aabb"), entries("bbc")];
  const lines = albumLines([...firstPage, ...secondPage]);
  expect(lines.map(({ date, entries }) => [date, entries.length])).toEqual([
    ["a", 2],
    ["b", 3],
    [undefined, 1],
    ["c", 1],
  ]);
});
