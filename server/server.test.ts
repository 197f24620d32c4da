// @vitest-environment node
import { beforeEach, expect, test } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import { versionApi } from "@/api/versionApi";
import { isPublished } from "@/platform/phone/standIn/packages";
import type { NewVersionData } from "@/types/update";
import { resetRecords } from "./records";
import { ask, server, standIn, tokenOf } from "./testClient";

// Sessions are shared records as well, so a token from an earlier test no longer counts and each
// test asks for its own.
beforeEach(resetRecords);

test("one person's data needs a token, whatever the endpoint table says", async () => {
  // Makes sure that the table really claims no token is needed; otherwise the refusals below would
  // prove nothing about the server's own check.
  expect($baseUrl.userInfo.auth).toBe(false);
  // Neither an empty token nor an unknown one finds a session.
  for (const token of ["", "made up"]) {
    expect(await ask($baseUrl.userInfo, {}, token)).toMatchObject({ code: 401 });
    expect(await ask($baseUrl.taskProgress, {}, token)).toMatchObject({ code: 401 });
    expect(await ask($baseUrl.headPortrait, {}, token)).toMatchObject({ code: 401 });
  }
});

test("another web site can't steer the stand-in, nor listen to it", async () => {
  const reset = async (origin: string) => {
    const headers = { host: "127.0.0.1:8080", origin };
    // `%73` is an encoded `s`, so this address reaches the same route as the plain one. A check
    // that compared the raw address would miss it.
    return (await server.inject({ method: "POST", url: "/%73tand-in/reset", headers })).statusCode;
  };
  expect(await reset("http://127.0.0.1:8080")).toBe(200);
  expect(await reset("https://a.example")).toBe(403);
  // Browsers send the word `null` as the origin of pages that have none to name, such as a
  // sandboxed frame.
  expect(await reset("null")).toBe(403);
  const foreign = { headers: { origin: "https://a.example" } };
  // Browsers let a page open a socket to another origin, so the server itself has to turn it down.
  await expect(server.injectWS("/stand-in/push", foreign)).rejects.toThrow();
});

test("a gap names its keys", async () => {
  // The reply names a second key besides the one asked for, so both can be found in the endpoint
  // table.
  expect(await ask($baseUrl.getProductCommentCount, {}, await tokenOf(4))).toMatchObject({
    code: 500,
    data: "接口尚未实现：getProductCommentCount、replyCount",
  });
});

test("what the member records shows in today's progress", async () => {
  const token = await tokenOf(4);
  const weighIn = { bodyWeight: 65.5, resistance: 500, tippedType: 1 } as const;
  // A weight a hundred times too large is refused, and leaves no trace: the proper one after it
  // still earns its coins.
  expect(await ask($baseUrl.upperScale, { ...weighIn, bodyWeight: 6550 }, token)).toMatchObject({
    code: 501,
  });
  const coins = { point: 5, allPoint: 5, userPoint: 3043 };
  expect(await ask($baseUrl.upperScale, weighIn, token)).toMatchObject({ code: 200, data: coins });
  // The same weigh-in again succeeds but earns nothing, hence the null.
  expect(await ask($baseUrl.upperScale, weighIn, token)).toMatchObject({ code: 200, data: null });
  // The total of 500 below includes 300 that the member's records held before these 200.
  await ask($baseUrl.drink, { drinkAmount: 200 }, token);

  expect(await ask($baseUrl.taskProgress, {}, token)).toMatchObject({
    data: {
      weightInfo: { weight: 65.5, isTodayClockIn: true },
      drinkInfo: { totalAmount: 500, targetAmount: 2000 },
    },
  });
  // Another member's progress is untouched by the weigh-in.
  expect(await ask($baseUrl.taskProgress, {}, await tokenOf(6))).toMatchObject({
    data: { weightInfo: { isTodayClockIn: false } },
  });
});

test("an order is paid by the provider's word, once, and only for its owner", async () => {
  const token = await tokenOf(4);
  const order = { orderId: "1001", payMode: "WX_APP", stages: null } as const;
  const { data: parameters } = await ask($baseUrl.wxPay, order, token);
  // Both payments are begun while the order is unpaid, so each gets its parameters, but only one
  // may settle it.
  const { data: hurried } = await ask($baseUrl.wxPay, order, token);
  // The order's number alone isn't enough; a report has to carry the parameters that the payment
  // was begun with.
  expect(await standIn("payment", { orderId: "1001", result: "paid" })).toMatchObject({
    code: 501,
  });

  expect(await standIn("payment", { ...Object(parameters), result: "paid" })).toEqual({});
  // The second payment comes too late, as the first has already settled the order.
  expect(await standIn("payment", { ...Object(hurried), result: "paid" })).toMatchObject({
    code: 501,
  });
  expect(await ask($baseUrl.wxPay, order, token)).toMatchObject({ code: 501, data: "订单已支付" });
  // The same order number is still payable for another member, so one member's payment doesn't
  // touch the other's order.
  expect(await ask($baseUrl.wxPay, order, await tokenOf(6))).toMatchObject({ code: 200 });
});

test("a shared link names its page and institution; nobody composes with another's", async () => {
  const token = await tokenOf(4);
  const what = { objectId: "42", type: "DynamicDetails" };
  const made = await ask($baseUrl.commonGetRmdId, { ...what, isCreateQRCode: true }, token);
  const again = await ask($baseUrl.commonGetRmdId, { ...what, isCreateQRCode: true }, token);
  // Sharing the same thing again gives the same link, not a new one.
  expect(again).toEqual(made);
  // `Object` makes an empty object of null, so after a failed reply `rmdId` is undefined and the
  // next expectation fails, instead of this line throwing.
  const { rmdId } = Object(made.data);
  expect(await ask($baseUrl.bindRmdId, { rmdId })).toMatchObject({
    code: 200,
    data: {
      fullPath: `/pages/find/dynamic-details/dynamic-details?id=42&rmdId=${rmdId}`,
      instId: "1",
    },
  });

  const { data } = await ask(
    $baseUrl.appService_posterTpl_getByType,
    { type: "ShareGrowthDiary" },
    token,
  );
  const { posterList } = Object(data);
  const request = { rmdId, posterId: posterList[0].id, posterList };
  // `request` holds this same list, so the change still reaches it. The characters `<` and `&`
  // have a meaning in markup, so the picture must contain them as the numeric references 60 and
  // 38.
  posterList[0].title.textInput = "轻了<3斤&瘦了";
  const { data: composed } = await ask($baseUrl.userCenter_poster_sharePosterOne, request, token);
  const { pathname } = new URL(Object(composed).poster);
  expect((await server.inject(pathname)).body).toContain("轻了&#60;3斤&#38;瘦了");
  // The link was made by the first member, so the second can't compose a poster with it.
  expect(
    await ask($baseUrl.userCenter_poster_sharePosterOne, request, await tokenOf(6)),
  ).toMatchObject({ code: 501 });
});

// The forged update is offered with the same type as the hot one; only the check of its package
// tells them apart.
test.each([
  ["hot", 0, true],
  ["forged", 0, false],
  ["forced", 1, true],
])("the %s update", async (offer, updateType, isGenuine) => {
  const phone = { platform: 0, systemType: 0, unique: "phone", version: "1.0.0" } as const;
  expect(await ask(versionApi.inspectVersion, phone)).toMatchObject({
    code: 200,
    data: { updateType: 2 },
  });

  await standIn("update", { offer });
  const { data } = await ask(versionApi.inspectVersion, phone);
  const { items, installApk, ...offered } = Object(data) as NewVersionData;
  expect(offered.updateType).toBe(updateType);
  // Depending on the offer, the package is described in `items` or in `installApk`.
  const { url = "", version = "" } = items?.[0] ?? installApk ?? {};
  // Cuts off scheme and host, which leaves the path for `inject`.
  const file = await server.inject(url.replace(/^http:\/\/[^/]+/, ""));
  const key = await server.inject("/stand-in/publisher-key");
  expect(
    await isPublished(new Blob([new Uint8Array(file.rawPayload)]), "Tarvina", version, key.json()),
  ).toBe(isGenuine);
  // A phone that reports the offered version gets type 2 again, as it did before there was an
  // offer.
  expect(await ask(versionApi.inspectVersion, { ...phone, version })).toMatchObject({
    data: { updateType: 2 },
  });
});
