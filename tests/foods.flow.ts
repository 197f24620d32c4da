import { expect, test } from "./harness";

test("searched words stay until they are cleared, and a food is explained and compared", async ({
  app,
}) => {
  await app.open("/pages/plan/food-search/food-search");
  await app.signInAs("13800000004");
  for (const word of ["坚果", "苹果", "坚果"]) {
    await app.type("搜索", word);
    await app.page.keyboard.press("Enter");
    await app.sees("营养素排序");
  }
  await app.reload();
  await app.sees("最近搜索");
  await expect(app.page.locator(".word:has(svg)").allInnerTexts()).resolves.toEqual([
    "坚果",
    "苹果",
  ]);
  await app.tap("清空历史记录");
  await app.reload();
  await app.sees("大家都在搜");
  await app.seesNo("最近搜索");

  await app.open("/pages/plan/food-details/food-details?id=food-2");
  await app.tap("便秘");
  await app.sees("膳食纤维丰富，配合足量饮水可以促进肠道蠕动。");
  await app.tap("更多营养素");
  await app.sees("45.2g");
  await app.open("/pages/plan/food-vs/food-vs?id1=food-2&id2=food-10");
  await app.sees("碳水化物(g)");
});
