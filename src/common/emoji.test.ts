import { expect, test } from "vitest";
import { emoji, emojiTextUrl, emojiToHtml } from "./emoji";

test("known codes become pictures, all else stays text", () => {
  const picture = (place: number) => `<img src="${emojiTextUrl}emoji_${place}.png" />`;
  expect(emoji).toHaveLength(103);
  expect(emojiToHtml("好[微笑][睡]")).toBe(`好${picture(1)}${picture(103)}`);
  expect(emojiToHtml("[[色] [没有] [五个字以上]")).toBe(`[${picture(3)} [没有] [五个字以上]`);
  expect(emojiToHtml('<img onerror="x">[OK]')).toBe(
    `&lt;img onerror=&quot;x&quot;&gt;${picture(84)}`,
  );
});
