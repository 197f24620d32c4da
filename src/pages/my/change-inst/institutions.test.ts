import { expect, test } from "vitest";
import { preselected } from "./institutions";

test.each([
  [[2, 4, 4], "1"],
  [[2, 5], ""],
  [[1], "0"],
  [[], ""],
])("of the states %j, %j is chosen", (states, chosen) => {
  const rows = states.map((vipType, place) => ({
    vipType,
    instId: String(place),
    ...{ instName: "", nickName: "", imagePath: "" },
  }));
  expect(preselected(rows)).toBe(chosen);
});
