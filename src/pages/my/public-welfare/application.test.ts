import { expect, test } from "vitest";
import { answerTo } from "./application";

const region = { province: "广东省", city: "广州市", country: "番禺区" };
const filled = { region, name: "林小满", phone: "13800000001", reason: "想帮忙" };

test.each([
  ["请选择你所在的地区!", { region: null, name: "" }],
  ["姓名不可为空!", { name: "", phone: "" }],
  ["手机格式不对", { phone: "1380000", reason: "" }],
  ["请输入您的加入理由!", { reason: "" }],
  ["已经申请过了，不用重复提交", {}],
])("the application is answered with %s", (answer, fields) => {
  expect(answerTo({ ...filled, ...fields })).toBe(answer);
});
