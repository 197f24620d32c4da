import { expect, test } from "vitest";
import { commentPieces } from "./commentPieces";

const smile = "https://pictures.example/emoji_1.png";

test.each([
  ["typed marks", "&lt;b&gt; 1 &amp; 2", [{ text: "<b> 1 & 2" }]],
  [
    "emoji among texts",
    `早<img src="${smile}" />安<img src="${smile}" />`,
    [{ text: "早" }, { picture: smile }, { text: "安" }, { picture: smile }],
  ],
  ["typed lines and written ones", "一\n二<br>三<p>四</p>", [{ text: "一\n二\n三\n四" }]],
  [
    "what would run, load or pose as ours",
    `<script>steal()</script><img src="javascript:steal()" onerror="steal()"><a href="//evil">点我</a>`,
    [{ text: "点我" }],
  ],
  ["nothing", null, []],
])("a comment of %s", (_, html, pieces) => {
  expect(commentPieces(html)).toEqual(pieces);
});
