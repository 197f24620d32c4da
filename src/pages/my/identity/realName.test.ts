import { expect, test } from "vitest";
import { formOf, problemOf, stateOf, withoutBlanks, type RealNameForm } from "./realName";

const filled: RealNameForm = {
  userName: " 张三 ",
  mobile: "13800000004",
  weChatId: "zhang",
  idCard: "11010519491231002x",
  alipay: "zhang@example.com",
};

test("a filled form is sent without the blanks around its texts", () => {
  const form = withoutBlanks(filled);
  expect(form).toMatchObject({ userName: "张三", idCard: "11010519491231002X" });
  expect(problemOf(form)).toBeUndefined();
});

test.each<[Partial<RealNameForm>, string]>([
  [{ userName: "  ", mobile: "" }, "请填写真实姓名"],
  [{ mobile: "12345678901", weChatId: "" }, "手机号码格式不正确"],
  [{ weChatId: "", idCard: "" }, "请填写微信号"],
  [{ idCard: "110105194912310021X" }, "身份证号码格式不正确"],
  [{ idCard: "11010519490231002X" }, "身份证号码格式不正确"],
  [{ alipay: "" }, "请填写支付宝账号"],
])("with %o it says %s", (fields, problem) => {
  expect(problemOf(withoutBlanks({ ...filled, ...fields }))).toBe(problem);
});

test.each([
  [-2, "张三", { button: "重新认证" }],
  [-1, "", { button: "提交", panel: { submitted: "2026-03-01", reviewed: "2026-03-02" } }],
  [0, "张三", { panel: { title: "认证审核中", submitted: "2026-03-01", reviewed: "" } }],
  [1, "张三", { panel: { title: "认证通过", reviewed: "2026-03-02" } }],
])("in state %d the form begins with %j, and the page says %o", (auditStatus, name, state) => {
  const times = { submitTime: "2026-03-01 10:00:00", auditTime: "2026-03-02 11:00:00" };
  const info = { auditStatus, userName: "张三", ...times };
  expect(formOf(info).userName).toBe(name);
  expect(stateOf(info)).toMatchObject(state);
});
