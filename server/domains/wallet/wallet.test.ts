// @vitest-environment node
import { afterAll, beforeEach, expect, test } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import { ask, server, standIn, tokenOf } from "../../testClient";

beforeEach(() => standIn("reset", {}));
afterAll(() => server.close());

const phone = "13800000004";
const firstPage = { pageIndex: 1, pageSize: 20 } as const;
const balanceOf = async (token: string) =>
  Number(Object((await ask($baseUrl.financialDetails, firstPage, token)).data).allMoney);
const withdrawals = async (WithdrawStatus: number, token: string) =>
  Object((await ask($baseUrl.withdrawDetail, { ...firstPage, WithdrawStatus }, token)).data).list;

test("a withdrawal leaves the balance at once, and comes back when it is refused", async () => {
  const token = await tokenOf(4);
  const withdraw = async (withdrawalAmount: string) =>
    (await ask($baseUrl.withdraw, { withdrawalAmount, note: "" }, token)).code;
  const before = await balanceOf(token);

  for (const amount of ["0", "0.001", "-1", "1e3", String(before + 0.01)]) {
    expect(await withdraw(amount)).toBe(501);
  }
  expect(await withdraw("0.1")).toBe(200);
  expect(await withdraw(String(before))).toBe(501);
  expect(await balanceOf(token)).toBe(Number((before - 0.1).toFixed(2)));
  expect(await withdrawals(0, token)).toMatchObject([{ realMoney: 0.1 }, { realMoney: 88 }]);

  await standIn("review-withdrawal", { phone, isApproved: true });
  await standIn("review-withdrawal", { phone, isApproved: false, notes: "账号有误" });
  expect(await withdrawals(1, token)).toContainEqual(expect.objectContaining({ realMoney: 88 }));
  expect(await withdrawals(2, token)).toContainEqual(
    expect.objectContaining({ realMoney: 0.1, auditNotes: "账号有误" }),
  );
  expect(await balanceOf(token)).toBe(before);
});

test("an identity is sent anew only after a refusal, and shows to its owner alone", async () => {
  const token = await tokenOf(4);
  const known = async (of = token) =>
    Object((await ask($baseUrl.queryAuthentication, {}, of)).data);
  const identity = "110105199308300026";
  const request = { name: "苏晚晴", mobilePhone: phone, wechat: "su", identity, alipay: "su@a.cn" };
  const send = async (fields = {}) => {
    const body = { ...request, isReAuth: false, ...fields };
    return (await ask($baseUrl.identityAuthentication, body, token)).code;
  };

  expect((await known()).auditStatus).toBe(-2);
  expect(await send({ identity: "123" })).toBe(501);
  expect([await send(), await send()]).toEqual([200, 501]);
  await standIn("review-identity", { phone, isApproved: false });
  expect(await known()).toMatchObject({ auditStatus: -1, idCard: identity });
  expect(await send({ isReAuth: true })).toBe(200);
  expect((await known(await tokenOf(1))).idCard).toBe("");
});
