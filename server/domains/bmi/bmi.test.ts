// @vitest-environment node
import dayjs from "dayjs";
import { afterAll, expect, test } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import type { BmiInput } from "@/types/bmi";
import { ask, server, tokenOf } from "../../testClient";

afterAll(() => server.close());

const input: BmiInput = { sex: 0, height: 160, weight: 70, age: 30, note: "王女士", index: 1 };

test("a prospect's record opens for others only once its maker has shared it", async () => {
  const [staff, prospect] = [await tokenOf(7), await tokenOf(1)];
  const { recordId: id } = Object(
    (await ask($baseUrl.BMIProfessionalCalculator, input, staff)).data,
  );
  const record = { id, type: "Professional" as const };
  const open = async (token: string) => (await ask($baseUrl.getBMIRecordById, record, token)).code;
  const share = (token: string) =>
    ask(
      $baseUrl.commonGetRmdId,
      { objectId: id, type: "Professional", isCreateQRCode: false },
      token,
    );

  expect([await open(staff), await open(prospect), await open("")]).toEqual([200, 501, 401]);
  expect((await share(prospect)).code).toBe(501);
  const { rmdId } = Object((await share(staff)).data);
  expect(Object((await ask($baseUrl.bindRmdId, { rmdId }, prospect)).data).fullPath).toContain(id);
  expect(await open(prospect)).toBe(200);

  const noteFor = async (token: string) =>
    Object((await ask($baseUrl.getBMIRecordById, record, token)).data).note;
  expect([await noteFor(staff), await noteFor(prospect)]).toEqual(["王女士", ""]);
});

test.each([
  [{ weight: 70 }, { bmi: 27.3, bodyState: "超重", isOverStandard: true, isOverDelicate: true }],
  [{ weight: 54 }, { bodyState: "正常", isOverStandard: false, toStandardWeight: 0 }],
  [{ weight: 40 }, { bodyState: "偏瘦", isRemindTooThin: true, caseList: [] }],
])("with %o a visitor reads %o", async (fields, read) => {
  const reply = await ask($baseUrl.getBMICalculate, { ...input, ...fields });
  expect(reply.data).toMatchObject(read);
});

test("a prospect takes one plan of a shared record, once; its maker reads which one, and deletes it", async () => {
  const [staff, prospect, other] = [await tokenOf(7), await tokenOf(1), await tokenOf(4)];
  const made = Object((await ask($baseUrl.BMIProfessionalCalculator, input, staff)).data);
  const { recordId, reduceFatPlanOfStandard: best } = made;
  const take = async (token: string, planId = best.id) =>
    (await ask($baseUrl.receiveReduceFatProgramme, { planId, recordId, type: "standard" }, token))
      .code;
  const history = async (token: string, startTime = "", endTime = "") =>
    ask($baseUrl.getBMIRecord, { startTime, endTime, pageIndex: 1, pageSize: 5 }, token);

  expect(await take(prospect)).toBe(501);
  const [first] = Object((await history(staff)).data).list;
  expect(first).toMatchObject({ id: recordId, isReceive: false, reduceWeight: 13.7 });

  expect([await take(staff), await take(""), await take(prospect, "x")]).toEqual([501, 401, 501]);
  expect(await Promise.all([take(prospect), take(other)])).toEqual([200, 501]);
  expect(
    (await ask($baseUrl.getBMIRecordById, { id: recordId, type: "Professional" }, other)).data,
  ).toMatchObject({ isReceive: true, selectPlanItemId: best.reduceFatList[1].id });

  const [today, yesterday] = [0, 1].map((days) =>
    dayjs().subtract(days, "day").format("YYYY-MM-DD"),
  );
  expect(Object((await history(staff, today, today)).data).list[0]).toMatchObject({
    id: recordId,
    targetWeightType: "最佳标准",
    reduceFatPlanLogType: "标准型方案",
  });
  expect(JSON.stringify(await history(staff, "", yesterday))).not.toContain(recordId);
  expect((await history(prospect)).code).toBe(501);

  const remove = async (token: string) =>
    (await ask($baseUrl.deleteBmiRecord, { id: recordId }, token)).code;
  expect([await remove(prospect), await remove(staff)]).toEqual([501, 200]);
  const reopen = (token: string) =>
    ask($baseUrl.getBMIRecordById, { id: recordId, type: "Professional" }, token);
  expect(await reopen(prospect)).toMatchObject({ data: { isReceive: true } });
  expect(await reopen(other)).toMatchObject({ code: 501, data: "该计算结果已被删除" });
});
