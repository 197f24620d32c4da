import { beforeEach, expect, test, vi } from "vitest";
import type { HttpService, MediaService } from "@/platform/phone";
import { storage } from "@/settings/storage";
import { $baseUrl, useSignInKeeper } from "@/api";
import { initFiletype, saveNetVideo } from "./files";
import { uniUpload, uploadFile } from "./uploads";

const { http, media, overlays } = vi.hoisted(() => ({
  http: { upload: vi.fn<HttpService["upload"]>(), download: vi.fn<HttpService["download"]>() },
  media: {
    pickImages: vi.fn<MediaService["pickImages"]>(),
    saveVideoToAlbum: vi.fn<MediaService["saveVideoToAlbum"]>(),
  },
  overlays: { showToast: vi.fn(), showLoading: vi.fn(), hideLoading: vi.fn() },
}));
vi.mock("@/platform/phone", async (original) => ({
  ...(await original<object>()),
  phone: { http, media },
}));
vi.mock("@/platform/overlays", () => overlays);

const keeper = { askForSignIn: vi.fn(), signOut: vi.fn() };
const toast = () => overlays.showToast.mock.lastCall?.[0].title;
const answer = (body: unknown) => ({ statusCode: 200, data: JSON.stringify(body) });

beforeEach(() => {
  vi.resetAllMocks();
  useSignInKeeper(keeper);
  storage.write("token", "T1");
});

test("picked pictures travel with the token and come back as they arrive", async () => {
  media.pickImages.mockResolvedValue(["/a", "/b", "/c"]);
  const waits: Record<string, number> = { "/a": 20, "/b": 0, "/c": 10 };
  http.upload.mockImplementation(async ({ filePath }) => {
    await new Promise((resolve) => setTimeout(resolve, waits[filePath]));
    return answer({ code: 200, data: filePath });
  });
  await expect(uploadFile($baseUrl.getImage, { count: 4 })).resolves.toEqual(["/b", "/c", "/a"]);
  expect(http.upload.mock.lastCall?.[0]).toEqual({
    url: `${location.origin}/plan-plate/mealPlan/images`,
    filePath: "/c",
    name: "file",
    header: { token: "T1" },
    formData: { filename: "file" },
  });
});

test("when one picture is refused, none is given, and the user hears why", async () => {
  media.pickImages.mockResolvedValue(["/a", "/b"]);
  http.upload.mockResolvedValueOnce(answer({ code: 200, data: "/a" }));
  http.upload.mockResolvedValueOnce(answer({ code: 501, data: "文件过大" }));
  await expect(uploadFile($baseUrl.getImage)).resolves.toBeNull();
  expect(toast()).toBe("文件过大");
  expect(overlays.hideLoading).toHaveBeenCalled();
});

test("the caller of a single upload hears why it failed", async () => {
  const formData = { uploadUrl: "chat/file/" };
  const send = () => uniUpload($baseUrl.commonUploadFile, "/a", { formData });

  http.upload.mockResolvedValueOnce(answer({ code: 501, data: "文件过大" }));
  await expect(send()).rejects.toThrow("文件过大");
  expect(http.upload.mock.lastCall?.[0].formData).toEqual(formData);
  expect(toast()).toBeUndefined();

  http.upload.mockRejectedValueOnce(new Error("请求超时"));
  await expect(send()).rejects.toThrow("请求超时");
  expect(toast()).toBe("上传图片/视频/文件失败");

  http.upload.mockResolvedValueOnce(answer({ code: 401, data: "请登录" }));
  await expect(send()).rejects.toThrow();
  expect(keeper.askForSignIn).toHaveBeenCalledOnce();
});

test("a video that isn't there isn't saved", async () => {
  http.download.mockResolvedValue({ statusCode: 404, tempFilePath: "/page.html" });
  await saveNetVideo("https://a.example/a.mp4");
  expect(media.saveVideoToAlbum).not.toHaveBeenCalled();
  expect(toast()).toBe("下载视频发生错误:HTTP 404");
});

test.each([
  ["photo.JPG", "image"],
  ["https://a.example/a.b/clip.wmv", "radio"],
  ["a.jpg?x=1", "other"],
  ["png", "image"],
  ["a.", ""],
  [undefined, ""],
])("%s is of the kind %j", (name, kind) => {
  expect(initFiletype(name)).toBe(kind);
});
