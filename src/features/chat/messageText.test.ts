import { expect, test } from "vitest";
import { emojiToHtml } from "@/common/emoji";
import { copiedText } from "./messageText";

test("a message is copied as it was typed, a link with its address", () => {
  const html = emojiToHtml("1<2 [微笑][abc]");
  expect(copiedText({ type: "text", msg: html })).toBe("1<2 [微笑][abc]");
  expect(copiedText({ type: "text", msg: html, title: "早[睡]" })).toBe("早[睡]");
  const link = { type: "href", title: "食谱", msg: "https://a.example/1" } as const;
  expect(copiedText(link)).toBe("https://a.example/1");
});
