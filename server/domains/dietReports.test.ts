// @vitest-environment node
import { beforeEach, expect, test } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import { resetRecords } from "../records";
import { ask, tokenOf } from "../testClient";

beforeEach(resetRecords);

test("a report is its owner's own, and keeps when it was first marked as read", async () => {
  const [owner, other] = await Promise.all([tokenOf(4), tokenOf(6)]);
  const request = { id: "1004-weekly-11" };
  expect((await ask($baseUrl.selectHaveReviewed, request, other)).code).toBe(501);
  const read = async () => (await ask($baseUrl.selectDietReportDetails, request, owner)).data;
  expect(await read()).toMatchObject({ isSee: 0, readTime: "" });
  await ask($baseUrl.selectHaveReviewed, request, owner);
  const first = await read();
  expect(first).toMatchObject({ isSee: 1, readTime: expect.stringContaining(":") });
  await ask($baseUrl.selectHaveReviewed, request, owner);
  expect(await read()).toEqual(first);
});
