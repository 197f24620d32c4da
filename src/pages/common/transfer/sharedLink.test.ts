/*
 * Checks which share id a query yields, and which pages have their query kept.
 */
import { expect, test } from "vitest";
import { queryToKeep, rmdIdOf } from "./sharedLink";

test.each([
  [{ rmdId: "7", scene: "rmdId%3D8" }, "7"],
  [{ rmdId: "", scene: "a%3D1%26RMDID%3D8%26b%3D2" }, "8&b=2"],
  [{ scene: "100%" }, undefined],
  [{}, undefined],
])("%j leads to the share %s", (query, rmdId) => {
  expect(rmdIdOf(query)).toBe(rmdId);
});

// The find-db page counts too: paths match by inclusion, and its own contains /pages/find/find.
test.each([
  ["/pages/find/find?id=1&rmdId=a%26b==", { id: "1", rmdId: "a%26b==" }],
  ["/pages/find/find-db?id=1", { id: "1" }],
  ["/pages/example/my", {}],
  ["/pages/find/dynamic-details/dynamic-details?id=1", undefined],
])("of %s the store keeps %j", (fullPath, query) => {
  expect(queryToKeep(fullPath)).toEqual(query);
});
