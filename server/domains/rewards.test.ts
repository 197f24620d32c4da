// @vitest-environment node
import dayjs from "dayjs";
import { afterAll, afterEach, expect, test, vi } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import { ask, pay, server, signUp, standIn, tokenOf } from "../testClient";

afterEach(() => vi.useRealTimers());
afterAll(() => server.close());

// Balances are read as sharer first, friend second, and each step builds on the one before, so the
// order of the steps matters.
test("beans come as the guide promises them, and go with a refund", async () => {
  vi.spyOn(console, "log").mockReturnValue();
  const sharer = await tokenOf(1);
  const card = { objectId: "42", type: "DynamicDetails", isCreateQRCode: false };
  const { rmdId } = Object((await ask($baseUrl.commonGetRmdId, card, sharer)).data);
  const phone = "13911110001";
  const friend = await signUp(phone);
  const beans = async () => {
    const query = { inOrOut: "all", pageIndex: 1, pageSize: 20 } as const;
    const balance = async (token: string) =>
      Object((await ask($baseUrl.myPoint, query, token)).data).allPoint;
    return [await balance(sharer), await balance(friend)];
  };
  await ask($baseUrl.bindRmdId, { rmdId }, friend);
  // Binding the shared id gives the sharer 20 beans and the friend none.
  expect(await beans()).toEqual([20, 0]);

  const weighIn = { bodyWeight: 66, resistance: 0, tippedType: 0 } as const;
  await ask($baseUrl.upperScale, weighIn, friend);
  await ask($baseUrl.upperScale, weighIn, friend);
  // The second weigh-in adds nothing: the sharer has 20 + 10, the friend 5.
  expect(await beans()).toEqual([30, 5]);

  const camp = { productId: "2002", formContent: "", orderNote: "", couponId: "" };
  const order = Object((await ask($baseUrl.payByMoney, camp as never, friend)).data);
  await pay(friend, order.id);
  // The friend's 400 for the membership come at once, while the sharer's 800 are still waiting.
  expect(await beans()).toEqual([30, 405]);
  // Only the date is moved, so that the sharer's reward falls due: 30 + 800 = 830.
  vi.useFakeTimers({ toFake: ["Date"], now: dayjs().add(7, "day").valueOf() });
  expect(await beans()).toEqual([830, 405]);

  const application = { orderId: order.id, reasonList: [], suggest: "", refundPrice: null };
  await ask($baseUrl.refundSubmit, application as never, friend);
  // The application alone pays nothing back. Once the money is returned, both membership rewards
  // go, and the beans from the weigh-in stay.
  await standIn("pay-back", { phone, orderId: order.id });
  expect(await beans()).toEqual([30, 5]);
});
