/*
 * Checks that encoding and decoding undo each other inside a whole address, for texts and records
 * alike, and that broken escapes come through unchanged.
 */
import { expect, test } from "vitest";
import { decodeQuery, encodeQuery, parseQuery, splitUrl, undoBrowserEscapes } from "./query";

test.each(["减脂 #1 & 50%", '{"a":"b=c?"}', "https://a.b/?x=1&y=%26"])(
  "%s survives a query",
  (text) => {
    const { path, query } = splitUrl(`/page?text=${encodeQuery(text)}&id=1`);
    expect(path).toBe("/page");
    expect(decodeQuery(parseQuery(query).text)).toBe(text);
  },
);

test("a record travels as JSON, and what can't be decoded stays as it is", () => {
  expect(JSON.parse(decodeQuery(encodeQuery({ name: "早餐" })))).toEqual({ name: "早餐" });
  expect(decodeQuery("100%")).toBe("100%");
  expect(decodeQuery(undefined)).toBe("");
});

test("only the browser's escapes of Chinese text are undone", () => {
  // "%26" starts below 8, so the pattern passes it over; "%FF" matches but is no valid UTF-8, so
  // `decodeQuery` hands it back.
  expect(undoBrowserEscapes("/page?name=%E5%87%8F%E8%84%82&link=a%26b%FF")).toBe(
    "/page?name=减脂&link=a%26b%FF",
  );
});
