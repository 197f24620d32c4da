// @vitest-environment node
import { afterAll, beforeAll, expect, test } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import { server, tokenOf } from "./testClient";

/**
 * Filled by beforeAll. The default of sender reads it at each call, so upload must not run before
 * that.
 */
let token: string;
beforeAll(async () => {
  token = await tokenOf(4);
});

afterAll(() => server.close());

async function upload(name: string, uploadUrl: string, sender = token) {
  const form = new FormData();
  form.append("uploadUrl", uploadUrl);
  form.append("file", new File(["content"], name));
  // Request encodes the form and picks the boundary. Header and body must come from this one
  // object, or the server could not split the parts.
  const request = new Request("http://localhost", { method: "POST", body: form });
  const reply = await server.inject({
    method: "POST",
    url: $baseUrl.commonUploadFile.url,
    headers: { token: sender, "content-type": request.headers.get("content-type") ?? "" },
    payload: Buffer.from(await request.arrayBuffer()),
  });
  return reply.json();
}

// Each row gives the sent name, the folder, the expected path and the expected
// Content-Disposition. JPG is lowered to jpg and shown in place, so its header is missing; exe is
// unknown and becomes bin.
test.each([
  ["饭.JPG", "chat/file/", /^\/uploads\/chat\/file\/[\w-]+\.jpg$/, undefined],
  ["../../page.html", "", /^\/uploads\/[\w-]+\.html$/, "attachment"],
  ["icon.svg", "up/dynamic/", /\.svg$/, "attachment"],
  ["run.exe", "chat/file/", /\.bin$/, "attachment"],
])("%s is kept under a name of the server's", async (name, folder, path, disposition) => {
  const { code, data } = await upload(name, folder);
  expect(code).toBe(200);
  expect(data.fileName).toBe(name.split("/").at(-1));
  const { pathname } = new URL(data.fileUrl);
  expect(pathname).toMatch(path);
  const file = await server.inject(pathname);
  expect(file.body).toBe("content");
  expect(file.headers["content-disposition"]).toBe(disposition);
});

test("an uploaded video has a still", async () => {
  const { data } = await upload("run.mp4", "chat/file/");
  // The query asks for a width of 800; the still is an SVG of 800 by 450, thus 16:9.
  const still = "?x-oss-process=video/snapshot,t_0,f_jpg,w_800,m_fast";
  const { headers, body } = await server.inject(new URL(data.fileUrl).pathname + still);
  expect(headers["content-type"]).toBe("image/svg+xml");
  expect(body).toContain('width="800" height="450"');
});

test("strangers and unknown folders are refused", async () => {
  // An empty text keeps the default token out; undefined would bring it back.
  expect(await upload("a.jpg", "chat/file/", "")).toMatchObject({ code: 401 });
  expect(await upload("a.jpg", "../")).toMatchObject({ code: 501 });
});
