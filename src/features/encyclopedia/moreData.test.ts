import { expect, test } from "vitest";
import { encodeQuery } from "@/platform/pages";
import { readMoreData } from "./moreData";

const sent = { encyclopediaDomain: "food", selectTab: ["早餐&午餐", "100%"] };

test.each([
  ["a record", encodeQuery(sent), sent],
  ["a single tag", encodeQuery({ ...sent, selectTab: "早餐" }), { ...sent, selectTab: ["早餐"] }],
  ["no tags", encodeQuery({ encyclopediaDomain: "food" }), { ...sent, selectTab: [] }],
  ["nothing", undefined, null],
  ["a torn text", encodeQuery(sent).slice(0, 30), null],
  ["another value", encodeQuery("null"), null],
])("%s is read from the query", (_, query, read) => {
  expect(readMoreData(query)).toEqual(read);
});
