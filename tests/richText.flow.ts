import { expect, test } from "./harness";

test("HTML of the server's is shown without what runs or leads away", async ({ app }) => {
  await app.open("/gallery?show=rich-text");
  const shown = app.page.locator(".rich-text").first();
  const becomes = async (html: string) => {
    await app.page.locator("textarea").fill(html);
    return shown.innerHTML();
  };
  const kept = '<p style="text-align: center">早<img src="/static/logo.png" width="20"></p>';
  expect(await becomes(kept)).toBe(kept);
  expect(
    await becomes('<img src="/static/logo.png" onload="throw 1"><script>throw 2</script>'),
  ).toBe('<img src="/static/logo.png">');
  expect(await becomes('<a href="https://a.example">看这里</a><style>p {}</style>')).toBe("看这里");
  expect(await becomes('<form action="/x"><input name="token"></form><iframe src="/">')).toBe("");
  expect(await becomes('<video src="/a.mp4" autoplay onplay="throw 3"></video>')).toBe(
    '<video src="/a.mp4" controls="" playsinline=""></video>',
  );
});
