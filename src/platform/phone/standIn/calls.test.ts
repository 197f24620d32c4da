import { reactive } from "vue";
import { expect, test } from "vitest";
import { plain } from "./calls";

test("what a call was given is kept as plain values, not the page that it came from", () => {
  const own = reactive({ list: [1, { title: "减脂" }], onClose: () => {}, page: document.body });
  Object.assign(own, { own });
  const copy = JSON.parse(JSON.stringify(plain(own)));
  expect(copy).toMatchObject({
    list: [1, { title: "减脂" }],
    onClose: "Function",
    page: "HTMLBodyElement",
  });
});
