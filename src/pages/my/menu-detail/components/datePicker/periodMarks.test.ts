import { expect, test } from "vitest";
import { periodMarks } from "./periodMarks";

const looks = (...input: Parameters<typeof periodMarks>) =>
  Object.entries(periodMarks(...input))
    .sort()
    .map(([day, { look }]) => `${day.slice(5)} ${look}`);

test("a start foretells two days, also over the turn of the year", () => {
  expect(looks("2026-12-31", undefined, true)).toEqual([
    ...["12-31 filled", "01-01 pale", "01-02 pale"],
  ]);
  expect(looks("2026-12-31", undefined, false)).toEqual(["12-31 ring"]);
  expect(looks(undefined, undefined, true)).toEqual([]);
});

test("an end fills the days since the start, and none before it", () => {
  expect(looks("2027-03-03", "2027-03-01", false)).toEqual([
    ...["03-01 filled", "03-02 ring", "03-03 ring"],
  ]);
  expect(looks("2027-02-20", "2027-03-01", true)).toEqual(["03-01 filled"]);
});
