import { expect, test } from "vitest";
import { encodeQuery } from "@/platform/pages";
import { readCourseware } from "./courseware";

test.each([
  [encodeQuery(["/1.png?a=1&b=2", "/2.png"]), ["/1.png?a=1&b=2", "/2.png"]],
  [encodeQuery(["/1.png"]).slice(0, 8), []],
  [encodeQuery("null"), []],
  [undefined, []],
])("the query %s", (query, pictures) => {
  expect(readCourseware(query)).toEqual(pictures);
});
