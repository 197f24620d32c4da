import { expect, test } from "vitest";
import { markKeyword } from "./markKeyword";

test.each([
  ["食谱和食谱", "食谱", "[食谱]和食谱"],
  ["1&lt;2", "1<2", "[1&lt;2]"],
  ['<b title="b">a</b>b', "b", '<b title="b">a</b>[b]'],
  ['<img src="img.png">', "img", '<img src="img.png">'],
  ["abc", "A", "abc"],
  ["abc", "", "abc"],
])("%j with %j marked is %j", (html, keyword, marked) => {
  const expected = marked.replace("[", '<font color="#00C179">').replace("]", "</font>");
  expect(markKeyword(html, keyword)).toBe(expected);
});
