// @vitest-environment node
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
});

test.each([
  [{ weight: 70 }, { bmi: 27.3, bodyState: "超重", isOverStandard: true, isOverDelicate: true }],
  [{ weight: 54 }, { bodyState: "正常", isOverStandard: false, toStandardWeight: 0 }],
  [{ weight: 40 }, { bodyState: "偏瘦", isRemindTooThin: true, caseList: [] }],
])("with %o a visitor reads %o", async (fields, read) => {
  const reply = await ask($baseUrl.getBMICalculate, { ...input, ...fields });
  expect(reply.data).toMatchObject(read);
});
