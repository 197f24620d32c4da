// @vitest-environment node
import { afterAll, expect, test } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import type { AlbumDirection, AlbumEntry } from "@/types/personalHomepage";
import { ask, server, tokenOf } from "../../testClient";

afterAll(() => server.close());

/**
 * Object() turns missing data into an empty object, so a failed reply gives an undefined count and
 * the expectation fails, not this helper.
 */
const album = async (ownerId: string, token: string, pageIndex = 1) => {
  const endpoint = $baseUrl.userCenter_personalHomepage_selectAlbumByPage;
  const query = { ownerId, visitorId: "", pageIndex, pageSize: 30 };
  return Object((await ask(endpoint, query, token)).data) as { count: number };
};

test("a private post's pictures are in its author's album alone", async () => {
  const [owner, visitor] = [await tokenOf(4), await tokenOf(6)];
  const medium = { materialType: 1 as const, materialUrl: "/up/dynamic/meal-1.png" };
  const form = { title: "", content: "只给自己看", mediaList: [medium], columnList: [] };
  await ask($baseUrl.discoverPlate_dynamic_save, { ...form, publicStatus: 1 } as never, owner);

  // Page 3 comes after 60 entries, so 11 means 71 in the owner's album and 10 means 70 in the
  // visitor's.
  const countFor = async (ownerId: string, token: string) => (await album(ownerId, token, 3)).count;
  expect(await countFor("", owner)).toBe(11);
  expect(await countFor("1004", visitor)).toBe(10);
  // Zero on page 4 shows that the count is of the page's entries, not of the whole album.
  expect((await album("1004", visitor, 4)).count).toBe(0);
});

test("the neighbours of an entry are found by its place in the album", async () => {
  const token = await tokenOf(6);
  // With a page size of 1, "down" starts at the anchor itself and "up" just before it, so the
  // anchor never appears on both sides.
  const placeOf = async (queryDirection: AlbumDirection, pageIndex: 1 | 2, anchor: number) => {
    const reply = await ask(
      $baseUrl.userCenter_personalHomepage_selectAlbumByPageByDirection,
      { ownerId: "1004", queryDirection, pageIndex, pageSize: 1, mediaShowOrder: anchor } as never,
      token,
    );
    return (reply.data as AlbumEntry[]).map(({ media }) => media.showOrder);
  };
  expect(await placeOf("down", 1, 5)).toEqual([5]);
  expect(await placeOf("down", 2, 5)).toEqual([6]);
  expect(await placeOf("up", 1, 5)).toEqual([4]);
  // Places count from 0, so nothing comes before this anchor.
  expect(await placeOf("up", 1, 0)).toEqual([]);
  // Place 69 is the last of the 70 entries this visitor can see.
  expect(await placeOf("down", 2, 69)).toEqual([]);
});
