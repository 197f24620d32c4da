import { expect, test, vi } from "vitest";
import { createUploads } from "./fileUploads";
import { wait } from "./wait";

const { $upload, showToast } = vi.hoisted(() => ({ $upload: vi.fn(), showToast: vi.fn() }));
vi.mock("@/api", () => ({ $upload, $baseUrl: {}, messageOf: String }));
vi.mock("./ults/toast", () => ({ showToast }));
vi.mock("@/platform/phone", () => ({
  phone: { files: { isLocal: (path: string) => path.startsWith("/local/") } },
}));

const arrives = (path: string) => ({ code: 200, data: { fileUrl: `http://oss${path}` } });
const sent = () => $upload.mock.calls.map(([, path]) => path);

test("a form's files arrive in their order, and a failure costs only what it hit", async () => {
  const upload = createUploads({ folder: "up/match/", failure: "上传图片时发生错误:" });
  const paths = ["/local/a", "http://oss/old", "/local/b", "/local/c"];
  $upload.mockImplementation(async (_, path: string) => {
    if (path === "/local/b") return { code: 501, data: "文件太大了" };
    await wait(path === "/local/a" ? 20 : 0);
    return arrives(path);
  });
  await expect(upload(paths)).resolves.toBeNull();
  expect(showToast).toHaveBeenCalledWith("上传图片时发生错误:promise发生错误:文件太大了");

  $upload.mockClear();
  $upload.mockImplementation(async (_, path: string) => arrives(path));
  await expect(upload(paths)).resolves.toEqual([
    "http://oss/local/a",
    "http://oss/old",
    "http://oss/local/b",
    "http://oss/local/c",
  ]);
  expect(sent()).toEqual(["/local/b"]);
});
