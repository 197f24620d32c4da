import { expect, test } from "vitest";
import { energySplit, glucoseBand } from "./foodFigures";

test.each([
  [[10000, 10000, 0], "50.0% 10.0000, 50.0% 10.0000, 0.0% 0.0000"],
  [[null, undefined, 0], "0.0% 0.0000, 0.0% 0.0000, 0.0% 0.0000"],
  [[2500, 2500, 0.5], "50.0% 2.5000, 50.0% 2.5000, 0.0% 0.0005"],
  [[667, 1333, 0], "33.4% 0.6670, 66.7% 1.3330, 0.0% 0.0000"], // a half goes up
])("%j gives the energy %s", ([carbohydrate, protein, fat], text) => {
  const split = energySplit({ carbohydrate, protein, fat });
  expect(split.map(({ percent, weight }) => `${percent}% ${weight}`).join(", ")).toBe(text);
});

test.each([
  ["GI", [0, 55, 55.1, 70, 70.5], "- 低 中 中 高"],
  ["GL", [null, 10, 10.1, 20, 20.1], "- 低 中 中 高"],
] as const)("%s %j", (kind, values, bands) => {
  const texts = values.map((value) => glucoseBand(kind, value).replace(`${kind}食物`, ""));
  expect(texts.join(" ")).toBe(bands);
});
