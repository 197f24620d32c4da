import { expect, test } from "vitest";
import { refusalWithGaps } from "./surveySettings";

test.each([
  ["请回答第一题", "上传失败:请回答第一题"],
  [{ message: "还没有填写", noFilled: ["其他食物"] }, '上传失败:还没有填写["其他食物"]'],
  [{ message: "还没有填写" }, "上传失败:还没有填写"],
])("a refusal reads as the server worded it", (data, text) => {
  expect(refusalWithGaps(data)).toBe(text);
});
