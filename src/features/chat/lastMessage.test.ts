import { expect, test } from "vitest";
import { messageParts } from "./lastMessage";

test.each([
  ["好[微笑][微笑]", ["好", "emoji_1.png", "emoji_1.png"]],
  ["[没有]吗[睡]", ["[没有]", "吗", "emoji_103.png"]],
  ["[]", ["[]"]],
  ["", []],
])("%j has the parts %j", (text, parts) => {
  expect(messageParts(text).map(({ msg }) => msg)).toEqual(parts);
});
