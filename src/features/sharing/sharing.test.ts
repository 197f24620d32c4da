import { beforeEach, expect, test, vi } from "vitest";
import { CANCELLED, PhoneFailure, type ChatProviderService } from "@/platform/phone";
import { cardSender, reserveCover, sharedLink } from "./sharing";

const { share, $utils } = vi.hoisted(() => ({
  share: vi.fn<ChatProviderService["share"]>(),
  $utils: { uniPlusShareCount: vi.fn(), showToast: vi.fn() },
}));
vi.mock("@/platform/phone", async (original) => ({
  ...(await original<object>()),
  phone: { chatProvider: { share } },
}));
vi.mock("@/common/ults", () => ({ $utils }));

beforeEach(() => vi.resetAllMocks());

const covers = () => share.mock.calls.map(([{ content }]) => content.imageUrl);

test("a card that fails goes out once more with the reserve cover, and the next one starts with it", async () => {
  const send = cardSender();
  const card = { title: "A", path: "/a", cover: "/cover.png" };
  share.mockRejectedValue(new PhoneFailure("no"));
  await send(card, { rmdId: "7" });
  expect(covers()).toEqual(["/cover.png", reserveCover]);
  expect($utils.showToast).toHaveBeenCalledWith("分享卡片发生错误请重试！");
  expect($utils.uniPlusShareCount).toHaveBeenCalledTimes(2);

  share.mockResolvedValue({ errMsg: "ok" });
  await send(card, { rmdId: "7" });
  expect(covers()[2]).toBe(reserveCover);
});

test("a cancelled card is counted and not sent again", async () => {
  share.mockRejectedValue(new PhoneFailure("no", CANCELLED));
  await cardSender()({ title: "A", path: "/a" }, { rmdId: "7", path: "/a?rmdId=8" });
  expect(covers()).toEqual([reserveCover]);
  expect($utils.uniPlusShareCount.mock.calls).toEqual([["7", "/a?rmdId=8"]]);
  expect($utils.showToast).not.toHaveBeenCalled();
});

test.each([
  ["/find/details?id=42", `${location.origin}/h5/#/find/details?id=42&rmdId=7`],
  ["/find", `${location.origin}/h5/#/find?rmdId=7`],
  ["https://a.example/b?c=1", "https://a.example/b?c=1&rmdId=7"],
])("the link %s is shared as %s", (url, link) => {
  expect(sharedLink(url, "7")).toBe(link);
});
