import { expect, test } from "./harness";
import type { AppOnPhone } from "./harness/app";
import type { FlowServer } from "./harness/server";

async function startWithOffer(app: AppOnPhone, server: FlowServer, offer: string) {
  await server.post("/stand-in/update", { offer });
  await app.open();
  await app.reload();
}

const version = (app: AppOnPhone) => app.phone((phone) => phone.phone.runtime.version());

test("a new version can be put off, unless it is forced", async ({ app, server }) => {
  await startWithOffer(app, server, "package");
  await app.sees("检测到有新版本！");
  await app.tap("暂不升级");
  await app.seesNo("检测到有新版本！");

  await startWithOffer(app, server, "forced");
  await app.sees("请升级app到最新版本！");
  expect(await app.find("暂不升级").count()).toBe(0);
  await app.page.route("**/stand-in/package", (route) => route.fulfill({ status: 404 }), {
    times: 1,
  });
  await app.tap("立即升级");
  await app.sees("下载升级包失败，请手动去站点下载安装，错误码: 404");
  await app.seesNo("开始下载");

  await app.reload();
  await Promise.all([app.page.waitForEvent("load"), app.tap("立即升级")]);
  expect(await version(app)).toBe("9.9.9");
  expect(await server.journal("download")).toMatchObject([{ version: "9.9.9" }]);
});

test("a package that somebody else signed isn't installed", async ({ app, server }) => {
  await startWithOffer(app, server, "forged");
  await app.sees('安装升级包失败:{"errMsg":"安装包签名错误","code":-1205}');
  expect(await version(app)).not.toBe("9.9.9");
});
