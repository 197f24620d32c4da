// @vitest-environment node
import { afterAll, expect, test, vi } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import { ask, server, signUp, tokenOf } from "../testClient";

// Closes the server that the requests above went to, so that nothing stays open once the test is
// over.
afterAll(() => server.close());

test("a friend who signs up after a card earns its sender beans and a message, once", async () => {
  const [sender, other] = [await tokenOf(1), await tokenOf(6)];
  const earned = async (token: string) => {
    const points = await ask(
      $baseUrl.myPoint,
      { inOrOut: "in", pageIndex: 1, pageSize: 20 },
      token,
    );
    const { awardCount } = Object((await ask($baseUrl.selectInformTypeToolCount, {}, token)).data);
    return [Object(points.data).allPoint, awardCount];
  };
  const card = async (token: string) => {
    // Both cards show the same object. They still get ids of their own, because a relation is
    // looked up by its owner as well as by object and type.
    const what = { objectId: "42", type: "DynamicDetails", isCreateQRCode: false };
    return String(Object((await ask($baseUrl.commonGetRmdId, what, token)).data).rmdId);
  };
  const cards = [await card(sender), await card(other)];
  const before = await earned(other);
  const open = async (token = "") => {
    // One card after the other, so the sender's is opened before the other's. The reward depends
    // on this order.
    for (const rmdId of cards) await ask($baseUrl.bindRmdId, { rmdId }, token);
  };

  vi.spyOn(console, "log").mockReturnValue();

  // Two openings that must earn nothing: the first has no member at all, the second has one whose
  // account is there already.
  await open();
  await open(await tokenOf(4));
  expect(await earned(sender)).toEqual([0, 0]);
  const friend = await signUp("13911110000");
  await open(friend);
  await open(friend);
  // The friend opens two cards twice, four openings in all, and yet there is one reward of 20
  // beans with one message.
  expect(await earned(sender)).toEqual([20, 1]);
  expect(await earned(other)).toEqual(before);
});
