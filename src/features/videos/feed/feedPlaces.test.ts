import { expect, test } from "vitest";
import { indexAt, stripAt, timeAt } from "./feedPlaces";

test.each([
  [0, 0],
  [45, undefined],
  [590, undefined],
  [591, 1],
  [1199, 2],
])("a feed of 600 px that has scrolled by %i shows video %s", (scrolled, index) => {
  expect(indexAt(scrolled, 600)).toBe(index);
});

test("the strip leads from the time to a place and back", () => {
  expect(stripAt(10, 50, 400)).toBeCloseTo(-320);
  expect(timeAt(-240, 50, 400)).toBeCloseTo(20);
  expect(timeAt(-900, 50, 400)).toBe(0);
  expect(stripAt(0, 0, 400)).toBe(-400);
});
