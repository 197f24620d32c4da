/*
 * Serves one fixed page that leads from a shared link into the app. The server doesn't learn which
 * link it is, because browsers keep the fragment to themselves; the page's script reads `rmdId`
 * from it and sets the button's address. From `#/x?rmdId=7` it makes
 * `/#/pages/common/transfer/transfer?rmdId=7`, and without an id it leads to `/#/`.
 */
import type { FastifyInstance } from "fastify";

/** Stands for the H5 site: a shared link's page, whose path is in the fragment, leads into the app. */
const page = `<!doctype html>
<html lang="zh-CN">
  <meta charset="UTF-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>Tarvina减脂</title>
  <style>
    body { margin: 0; min-height: 100vh; display: grid; place-content: center; justify-items: center;
      gap: 16px; padding: 24px; box-sizing: border-box; text-align: center; color: #333;
      font: 16px/1.6 system-ui, sans-serif; background: linear-gradient(#e4f8f1, #fff 60%); }
    img { width: 88px; border-radius: 22px; }
    h1 { margin: 0; font-size: 22px; }
    p { margin: 0; color: #666; }
    a { padding: 12px 40px; border-radius: 99px; color: #fff; background: #00c179; text-decoration: none; }
  </style>
  <img src="/up/duvize/Image/logo.png" alt="" />
  <h1>好友给你分享了一篇内容</h1>
  <p>在Tarvina减脂里打开，一起健康变瘦。</p>
  <a>打开看看</a>
  <script>
    const link = document.querySelector("a");
    if (self !== top) link.target = "_blank"; // in a frame the app has no storage
    function follow() {
      const id = new URLSearchParams(location.hash.split("?")[1]).get("rmdId");
      const path = id ? "/pages/common/transfer/transfer?rmdId=" + encodeURIComponent(id) : "/";
      link.href = "/#" + path;
    }
    addEventListener("hashchange", follow);
    follow();
  </script>
</html>`;

export function serveSharedLinks(server: FastifyInstance) {
  server.get("/h5/", async (_request, reply) => reply.type("text/html; charset=utf-8").send(page));
  // Browsers carry the fragment along through a redirect, so the id isn't lost when the slash is
  // missing.
  server.get("/h5", async (_request, reply) => reply.redirect("/h5/"));
}
