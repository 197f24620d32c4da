import { expect, test } from "vitest";
import { foodCards } from "./foodCards";

const food = (bigCategoryName: string, desc = "") => ({
  bigCategoryName,
  desc,
  estimateWeight: "",
  nutritionList: null,
  imagePathList: null,
});

test.each([
  ["蔬菜 肉类 主食", "主食 肉类", "蔬菜"],
  ["奶类 蔬菜 肉类 主食", "主食 肉类", "蔬菜 奶类"],
  ["蔬菜 主食 蔬菜 水果 肉类 奶类", "主食 肉类", "蔬菜 蔬菜"],
  ["水果 主食 油", "主食", ""],
  ["", "", ""],
])("%s are laid out as %s over %s", (given, ...expected) => {
  const { upper, lower } = foodCards(given.split(" ").map((name) => food(name)));
  const names = (cards: typeof upper) => cards.map(({ bigCategoryName }) => bigCategoryName);
  expect([names(upper).join(" "), names(lower).join(" ")]).toEqual(expected);
});

test("foods of one category keep their order", () => {
  const { upper } = foodCards([food("肉类", "鱼"), food("肉类", "虾")]);
  expect(upper.map(({ desc }) => desc)).toEqual(["鱼", "虾"]);
});
