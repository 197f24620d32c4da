import { expect, test } from "vitest";
import { encodeQuery } from "@/platform/pages";
import { commentInQuery } from "./commentInQuery";

const comment = { userObjectNickName: "苏&晚晴", score: 5, content: "100%好" };

test.each([
  [encodeQuery(comment), comment],
  [encodeQuery(comment).slice(0, -9), undefined],
  [undefined, undefined],
  ["null", undefined],
])("the link %s", (text, found) => {
  expect(commentInQuery(text)).toEqual(found);
});
