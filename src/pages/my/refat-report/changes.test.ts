import { expect, test } from "vitest";
import { changesOf } from "./changes";

test("each change is told by its size and its way", () => {
  const rows = changesOf({
    ...{ weightContrast: -1.5, bfrContrast: 0.8, waistCircumference: 0, diffAbdomen: null },
    ...{ hipCircumference: -2, thighCircumference: 0, armCircumference: 0 },
  });
  expect(rows.slice(0, 4)).toEqual([
    { title: "体重", text: "1.5kg", way: "down" },
    { title: "体脂率", text: "0.8%", way: "up" },
    { title: "腰围", text: "0cm", way: undefined },
    { title: "腹围", text: "0cm", way: undefined },
  ]);
});
