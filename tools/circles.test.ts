import { expect, test } from "vitest";
import { findCircles, readImports } from "./circles";

test("a circle is found over several steps, and shared imports are none", () => {
  const importsOf = new Map([
    ["main", ["a", "b"]],
    ["a", ["b"]],
    ["b", ["c"]],
    ["c", ["a", "leaf"]],
    ["leaf", []],
  ]);
  expect(findCircles(importsOf)).toEqual([["a", "b", "c", "a"]]);
});

test("imports are read from scripts and components, by relative path and by alias", () => {
  const importsOf = readImports(["src"]);
  expect(importsOf.get("src/main.ts")).toContain("src/App.vue");
  expect(importsOf.get("src/App.vue")).toContain("src/platform/AppScreen.vue");
  expect(importsOf.get("src/platform/AppScreen.vue")).toContain("src/platform/pages/PageStack.vue");
});
