// @vitest-environment node
import { beforeEach, expect, test } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import type { Media, MediaQuery } from "@/types/video";
import type { Page } from "@/types/page";
import { resetRecords } from "../../records";
import { ask, tokenOf } from "../../testClient";

beforeEach(resetRecords);

const list = async (query: Partial<MediaQuery>, token = "") =>
  ask(
    $baseUrl.getVideoFallList,
    { ...{ platformType: 0, pageIndex: 1, pageSize: 10, type: 0 }, ...query } as MediaQuery,
    token,
  );
const idsOf = ({ data }: { data: unknown }) => (data as Page<Media>).list?.map(({ id }) => id);

test("the wanted video leads, and comes no second time on any page", async () => {
  const pages = [1, 2, 3].map((pageIndex) => list({ objectId: "5012", pageIndex }));
  const ids = (await Promise.all(pages)).flatMap((page) => idsOf(page) ?? []);
  expect(ids[0]).toBe("5012");
  expect(new Set(ids).size).toBe(25);
  expect(ids).toHaveLength(25);
  expect(await list({ objectId: "1" })).toMatchObject({ code: 501 });
  expect(idsOf(await list({ pageSize: 0 }))).toEqual([]);
});

test("collects are their owner's own, the newest first", async () => {
  const token = await tokenOf(6);
  const collect = (objectId: string) =>
    ask($baseUrl.insertCollect, { objectId, objectType: "Media", imagePath: "/a.jpg" }, token);
  for (const id of ["5001", "5002", "5003", "5001"]) await collect(id);
  expect(idsOf(await list({ type: 1 }, token))).toEqual(["5003", "5002"]);
  expect(idsOf(await list({ type: 1 }))).toEqual([]);
});
