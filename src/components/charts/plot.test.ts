/*
 * Checks the arithmetic behind the charts without drawing any: which points get a number, which
 * labels show, how the value axis is divided and which label a tap means.
 */
import { expect, test } from "vitest";
import { extremesOf, inwards, spread, threeOf } from "./line";
import { footOf, scaleOf, ticksOf } from "./plot";

// In the first row 61 stands last at 4 and 59 last at 2. Null and 0 are days without a weigh-in
// and can't be the lowest.
test.each([
  { values: [60, 59, 59, 61, 61], places: [4, 2] },
  { values: [null, 60, 58, 0], places: [1, 2] },
  { values: [65, undefined], places: [0, 0] },
  { values: [null, 0], places: [] },
])("the highest and the lowest of $values stand at $places", ({ values, places }) => {
  expect(extremesOf(values)).toEqual(places);
});

// Reading starts at the newest value. In the second row that is place 5; place 4 is too near, and
// place 2 is just 3 away.
test.each([
  { values: [60, 61, 60, 59, 58], distance: 2, places: [4, 2, 0] },
  { values: [null, null, 60, null, 59, 58, null], distance: 3, places: [5, 2] },
  { values: [null, 60, 0], distance: 3, places: [1] },
])("with $distance places for each number, $values are read at $places", (chart) => {
  expect(spread(chart.values, chart.distance)).toEqual(chart.places);
});

// For 30 labels the step is 15: places 0 and 15 show, and the last one too.
test.each([
  [30, [1, 16, 30]],
  [9, [1, 5, 9]],
  [1, [1]],
])("of %i labels these show: %j", (count, shown) => {
  const labels = Array.from({ length: count }, (_, place) => String(place + 1));
  expect(threeOf(labels).filter(Boolean).map(Number)).toEqual(shown);
});

// A single point gives 0 / 0, which is not a number; both comparisons fail, so it doesn't lean.
test.each([
  [180, [0, 2, 90, 177], ["left", "left", undefined, "right"]],
  [7, [0, 1, 5, 6], ["left", undefined, undefined, "right"]],
  [1, [0], [undefined]],
])("of %i points the numbers over %j lean %j", (count, places, leans) => {
  expect(places.map((place) => inwards(place, count).align)).toEqual(leans);
});

// From 61.7 to 66.7 a quarter of the range is 1.25, which rounds up to steps of 2, from 60 to 68.
test.each([
  { values: [61.7, 66.7], ticks: ["68", "66", "64", "62", "60"] },
  { values: [60.1, 60.3], ticks: ["60.3", "60.25", "60.2", "60.15", "60.1"] },
  { values: [58], ticks: ["59", "58"] },
  { values: [0, 2060], isFromZero: true, ticks: ["3000", "2000", "1000", "0"] },
  { values: [0], isFromZero: true, ticks: ["1", "0"] },
  { values: [], ticks: ["150", "100", "50", "0"] },
])("the axis of $values reads $ticks", ({ values, isFromZero, ticks }) => {
  expect(ticksOf(scaleOf(values, isFromZero))).toEqual(ticks);
});

// Four cells in 400 px are 100 px each, and a tap at 400 is held to the last. From edge to edge,
// five labels in 416 px start at 8 and stand 100 px apart, so the change comes at 58.
test("a tap means the nearest label", () => {
  const cells = footOf(4, false);
  expect([0, 99, 100, 400].map((way) => cells.nearest(way, 400))).toEqual([0, 0, 1, 3]);
  const edges = footOf(5, true);
  expect([0, 55, 60, 416].map((way) => edges.nearest(way, 416))).toEqual([0, 0, 1, 4]);
  expect(footOf(1, true).nearest(390, 400)).toBe(0);
});
