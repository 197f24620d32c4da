import { expect, test, vi } from "vitest";
import { getImageInfo } from "./getImageInfo";

const { http, files } = vi.hoisted(() => ({
  http: { download: vi.fn() },
  files: { exists: vi.fn(), save: vi.fn(async (path: string) => path) },
}));
vi.mock("@/platform/phone", () => ({ phone: { http, files } }));

test("a picture is fetched once, and again when its copy is gone", async () => {
  const url = "https://a.example/head.png";
  let copies = 0;
  http.download.mockImplementation(async () => ({
    statusCode: 200,
    tempFilePath: `/copy-${++copies}`,
  }));
  files.exists.mockResolvedValue(true);
  expect(await getImageInfo(url)).toBe("/copy-1");
  expect(await getImageInfo(url)).toBe("/copy-1");
  files.exists.mockResolvedValue(false);
  expect(await getImageInfo(url)).toBe("/copy-2");

  http.download.mockRejectedValue(new Error("offline"));
  expect(await getImageInfo(url)).toBe(url);
  expect(await getImageInfo("/static/logo.png")).toBe("/static/logo.png");
});
