import { expect, test } from "vitest";
import { emojiToHtml } from "../../common/emoji";
import { escapeHtml } from "../../common/escapeHtml";
import { htmlToText } from "./htmlToText";

test.each([
  ["<h2>早餐</h2>\n<p>主食<b>一份</b>，<br>蛋白质</p>", "早餐\n主食一份，\n蛋白质"],
  ["a&nbsp;&lt;b&gt;", "a\u00a0<b>"],
  ["好<script>alert(1)</script><style>p{}</style><img src=x onerror=alert(1)>", "好"],
  ["", ""],
])("%j says %j", (html, text) => {
  expect(htmlToText(html)).toBe(text);
});

test.each([escapeHtml, emojiToHtml])("typed text comes back from its HTML", (write) => {
  const typed = '1 < 2 & "3" &lt; [微笑]\n<img src=x>[没有]';
  expect(htmlToText(write(typed))).toBe(typed);
});
