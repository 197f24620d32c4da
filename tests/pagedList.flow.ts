import { expect, test } from "./harness";

test("a long list loads on as it is read, offers a failed page again and keeps its place", async ({
  app,
}) => {
  await app.open("/gallery?show=paged-list");
  const area = app.page.locator(".page.is-top .page-body");
  const toTheEnd = () => area.evaluate((element) => element.scrollTo(0, element.scrollHeight));
  await app.sees("第 1 条");
  await app.page.getByLabel("被拒").check();
  await toTheEnd();
  await app.sees("第 21 条");
  await toTheEnd();
  await app.sees("加载失败，点击重试");
  await app.page.getByLabel("正常").dispatchEvent("click");
  await app.tap("加载失败，点击重试");
  await app.sees("第 41 条");
  await toTheEnd();
  await app.sees("第 60 条");
  expect(await app.page.locator(".paged-list .row").count()).toBeLessThan(20);

  await app.open("/gallery");
  await app.back();
  await app.sees("第 60 条");
  expect(await area.evaluate(({ scrollTop }) => scrollTop)).toBeGreaterThan(4000);
});
