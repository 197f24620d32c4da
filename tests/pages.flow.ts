import { expect, test } from "./harness";

test("the home tab opens", async ({ app }) => {
  await app.open();
  await app.sees("Tarvina减脂");
  expect(app.path).toBe("/pages/example/index");
});
