import { expect, test } from "vitest";
import { scaleKindOf, scaleTSECOrWK } from "./scale";

const tesc = "c000028a12c0000201";
const wk = "c000196412c00a1101";

test.each([
  ["", tesc, "TESC"],
  ["", wk, "WK"],
  ["", `00${tesc.slice(2)}`, undefined],
  ["", "c000028a12c0", undefined],
  ["tzc", tesc, "TESC"],
  ["tzc", wk, undefined],
  ["SMG8", tesc, undefined],
  ["AiLink_7", "", "AiLink"],
])("a device named '%s' that sends %s is read as %s", (name, frame, kind) => {
  expect(scaleKindOf({ name, localName: name }, frame)).toBe(kind);
});

test("a device without a local name counts as unnamed", () => {
  expect(scaleKindOf({ name: "SMG8", localName: "" }, wk)).toBe("WK");
});

test.each([
  ["TESC", tesc, 65],
  ["WK", wk, 65],
  ["TESC", "c000ffff12c0000203", 6553.5],
  ["TESC", "c000028a12c0000202", undefined],
  ["TESC", "c000028a12c00002", undefined],
  ["TESC", "c000028a12c000020", undefined],
] as const)("%s frame %s weighs %s kg", (kind, frame, weight) => {
  expect(scaleTSECOrWK(kind, frame)).toEqual(weight && { weight, resistance: 480 });
});
