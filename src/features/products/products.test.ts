import { expect, test, vi } from "vitest";
import { wait } from "@/common/wait";
import { splitDescription } from "./description";
import { idInQuery } from "./idInQuery";
import { createProductDetail } from "./productDetail";

const { $http } = vi.hoisted(() => ({ $http: vi.fn() }));
vi.mock("@/api", async (original) => ({ ...(await original<object>()), $http }));

test.each([
  [{ id: "7", scene: "id%3D8" }, "7"],
  [{ scene: "id%3D123" }, "123"],
  [{ scene: "productId%3D9" }, "9"],
  [{ scene: "ID=5&id=6" }, "5&id=6"],
  [{ scene: "id=4%" }, "4%"],
  [{ scene: "page%3D9" }, ""],
  [{}, ""],
])("%o opens product %s", (query, id) => {
  expect(idInQuery(query)).toBe(id);
});

const film = (name: string) => `<video src="${name}.mp4" controls></video>`;

test.each([
  ["", []],
  [null, []],
  ["<p>只有文字</p>", ["text <p>只有文字</p>"]],
  [`<p>前</p>${film("a")}<p>后</p>`, ["text <p>前</p>", "video a.mp4", "text <p>后</p>"]],
  [film("a") + film("b"), ["video a.mp4", "video b.mp4"]],
  ["<video SRC='c.mp4'></video>", ["video c.mp4"]],
  ["<video controls></video>", ["video "]],
  ["<video><source src='d.mp4'></video>", ["text <video><source src='d.mp4'></video>"]],
])("the description %s is parted at its videos", (html, segments) => {
  expect(splitDescription(html).map(({ type, value }) => `${type} ${value}`)).toEqual(segments);
});

test("a product is bought as it is since a claim, though one answer was late and one refused", async () => {
  const costing = (couponId: string) => ({ code: 200, data: { productInfo: { couponId } } });
  const late = wait(10).then(() => costing(""));
  $http.mockReturnValueOnce(late).mockResolvedValueOnce({ code: 500, data: "系统繁忙" });
  $http.mockResolvedValue(costing("claimed"));
  const detail = createProductDetail({ id: "1" });
  void detail.load();
  void detail.load();
  expect(await detail.isUpToDate()).toBe(true);
  await late;
  expect(await detail.isUpToDate()).toBe(true);
  expect(detail.product.value?.couponId).toBe("claimed");
  expect($http).toHaveBeenCalledTimes(3);
});
