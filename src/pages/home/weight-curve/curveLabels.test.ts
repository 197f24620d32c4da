import { expect, test } from "vitest";
import { spacedLabels } from "./curveLabels";

test.each([
  [3, [1, 2, 3]],
  [7, [1, 3, 5, 7]],
  [14, [1, 4, 7, 10, 13]],
])("of %i days these are labelled: %j", (count, shown) => {
  const labels = Array.from({ length: count }, (_, place) => String(place + 1));
  expect(spacedLabels(labels).filter(Boolean).map(Number)).toEqual(shown);
});
