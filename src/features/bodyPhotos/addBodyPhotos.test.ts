import { createPinia, setActivePinia } from "pinia";
import { beforeEach, expect, test, vi } from "vitest";
import { $baseUrl } from "@/api";
import { useUserStore } from "@/store";
import { addBodyPhotos } from "./addBodyPhotos";

const { $http } = vi.hoisted(() => ({ $http: vi.fn() }));
vi.mock("@/api", async (importOriginal) => ({ ...(await importOriginal<object>()), $http }));

beforeEach(() => {
  setActivePinia(createPinia());
  useUserStore().$patch({ userInfo: { id: "1" } });
});

test("photos that are picked again after a lost answer stand once, as they were picked last", async () => {
  const stored: { id: string; mediaList: string[] }[] = [];
  let isLineBack = false;
  $http.mockImplementation(async ({ url }, data) => {
    if (url === $baseUrl.addPhotoBefore.url) stored.push({ id: `${stored.length}`, ...data });
    if (!isLineBack) throw new Error("cut off");
    if (url === $baseUrl.updateBodyPicture.url) Object.assign(stored[data.id] ?? {}, data);
    return { code: 200, data: url === $baseUrl.getBodyShapeRecord.url ? { list: stored } : null };
  });
  const add = (...mediaList: string[]) => addBodyPhotos({ mediaList, mediaType: "PhotoBefore" });

  expect(await add("front-1", "side-1")).toMatchObject({ code: 500 });
  isLineBack = true;
  expect(await add("front-2", "side-2")).toMatchObject({ code: 200 });
  expect(stored).toMatchObject([{ mediaList: ["front-2", "side-2"] }]);

  await add("front-3", "side-3");
  expect(stored).toHaveLength(2);
});
