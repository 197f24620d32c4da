import { expect, test } from "vitest";
import { readTags, resultOf, toggled } from "./tagLists";

test("tags go out as texts and lists, and the texts can be read again", () => {
  const lists = {
    stapleTagArr: toggled(toggled(readTags("米饭,玉米"), "米饭"), "红薯"),
    mealTagArr: readTags(""),
    vegetableTagArr: ["番茄,黄瓜"],
  };
  const result = resultOf("午餐", lists);
  expect(result).toEqual({
    ...lists,
    selectType: "午餐",
    stapleFood: "玉米,红薯",
    meal: "",
    vegetable: "番茄,黄瓜",
  });
  expect(readTags(result.vegetable)).toEqual(["番茄", "黄瓜"]);
});
