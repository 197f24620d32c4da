// @vitest-environment node
import { beforeEach, expect, test, vi } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import { resetRecords } from "../records";
import { ask, lastCode, tokenOf } from "../testClient";

beforeEach(() => {
  resetRecords();
  vi.spyOn(console, "log").mockReturnValue();
});

const signIn = (mobile: string, password: string) =>
  ask($baseUrl.accountPasswordLogin, { mobile, password, pushId: "", pushIdSystemType: 0 });

test("passwords change by the old one or by a code, which tells the account without its country", async () => {
  const token = await tokenOf(4);
  const refused = { code: 501 };
  const done = { code: 200 };
  expect(await ask($baseUrl.setPwd, { pwd: "another" }, token)).toMatchObject(refused);
  expect(await ask($baseUrl.updatePwd, { oldPwd: "wrong", pwd: "changed" }, token)).toMatchObject(
    refused,
  );
  expect(await ask($baseUrl.updatePwd, { oldPwd: "123456", pwd: "changed" }, token)).toMatchObject(
    done,
  );
  expect(await signIn("13800000004", "changed")).toMatchObject(done);

  const reset = { mobile: "13800000004", password: "forgotten" };
  await ask($baseUrl.resetPwdPhoneCode, { mobile: "13800000004", countryCode: "852" });
  expect(await ask($baseUrl.resetPwd, { ...reset, code: lastCode() })).toMatchObject(refused);
  await ask($baseUrl.resetPwdPhoneCode, { mobile: "13800000004", countryCode: "86" });
  expect(await ask($baseUrl.resetPwd, { ...reset, code: lastCode() })).toMatchObject(done);
  expect(await ask($baseUrl.resetPwd, { ...reset, code: lastCode() })).toMatchObject(refused);
  expect(await signIn("13800000004", "forgotten")).toMatchObject(done);
});

test("a deleted account is gone with its sign-ins", async () => {
  const token = await tokenOf(5);
  await ask($baseUrl.accountLogoff, { accountLogoffNotes: "其他" }, token);
  expect(await ask($baseUrl.userInfo, {}, token)).toMatchObject({ code: 401 });
  expect(await signIn("13800000005", "123456")).toMatchObject({ code: 501 });
});

test("nobody reaches the tickets, tasks, parcels and notices of others by their ids", async () => {
  const [owner, other] = [await tokenOf(4), await tokenOf(8)];
  const tickets = await ask($baseUrl.getFeedBack, { desc: "" }, owner);
  const id = tickets.code === 200 ? (tickets.data[1]?.id ?? "") : "";
  expect(await ask($baseUrl.getFeedbackById, { id }, owner)).toMatchObject({ code: 200 });

  const refusals = await Promise.all([
    ask($baseUrl.getFeedbackById, { id }, other),
    ask($baseUrl.updateFeedBackLog, { feedbackId: id, index: 1 }, other),
    ask($baseUrl.majorEvent_showDetails, { id: "1008-1" }, owner),
    ask($baseUrl.selectOrderLogistics, { orderId: "100801" }, owner),
    ask($baseUrl.updateConfirmGoods, { orderId: "100801" }, owner),
  ]);
  expect(refusals.map(({ code }) => code)).toEqual([501, 501, 501, 501, 501]);

  const reading = { all: false, msgLogId: "1004-0-0", informType: 0, readSource: 0 } as const;
  await ask($baseUrl.updateLogRead, reading, other);
  expect(await ask($baseUrl.selectInformTypeToolCount, {}, owner)).toMatchObject({
    data: { systemCount: 3, awardCount: 2 },
  });
});

test("the kit's receipt and this phone's report finish their key tasks", async () => {
  const token = await tokenOf(8);
  const done = async () => {
    const reply = await ask($baseUrl.majorEvent_showListByNewbie, {}, token);
    return reply.code === 200
      ? reply.data.filter(({ workStatus }) => workStatus === 2).map(({ code }) => code)
      : [];
  };
  expect(await done()).toEqual([]);
  await ask($baseUrl.updateConfirmGoods, { orderId: "100801" }, token);
  await ask($baseUrl.user_updateUserInfo, { appVersions: "1.0.0" }, token);
  expect(await done()).toEqual(["ConfirmFatReductionKitExpress", "DownAppAndLogin"]);
  expect(await ask($baseUrl.userInfo, {}, token)).toMatchObject({
    data: { isConfirmFatReduceTool: 1 },
  });
});
