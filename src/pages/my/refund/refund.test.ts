import { expect, test } from "vitest";
import type { OrderRefund } from "@/types/refund";
import { offerRows, refundRow, timeLabel } from "./offerRows";
import { amountProblem, reasonsToSend } from "./refundForm";

const reasons = { 1: "1.拍错了", 2: "2.有破损", 3: "3.其他.原因" };

test.each([
  [[], "不看", []],
  [["2", "1"], "不看", ["1.拍错了", "2.有破损"]],
  [["3", "1"], "", ["1.拍错了", "3.其他"]],
  [["3"], "太大了", ["3.太大了"]],
])("of the reasons %j, with the words '%s', %j is sent", (chosen, words, sent) => {
  expect(reasonsToSend(reasons, chosen, words)).toEqual(sent);
});

const tooFine = "退坑金额不能超过小数点后两位";
test.each([
  ["12.345", tooFine],
  ["12.", undefined],
  ["", undefined],
  ["abc", tooFine],
  ["-1", tooFine],
  ["39", undefined],
  ["39.01", "退款金额不能大于付款金额"],
])("of 39 yuan, '%s' back: %s", (typed, problem) => {
  expect(amountProblem(Number(typed), 39)).toBe(problem);
});

const offer = {
  type: "NewVIP",
  unit: "天",
  objectValue: 90,
  realPrice: 2980,
  reduceToolMoney: 299,
  refundPrice: 2000,
  guardDays: 30,
  price: 300,
} as OrderRefund;
const shown = (more: Partial<OrderRefund>) =>
  [...offerRows({ ...offer, ...more }), ...refundRow({ ...offer, ...more })]
    .map(({ label, value, hint = "" }) => `${label} ${value}${hint}`)
    .join("; ");

test("each type shows its own sums", () => {
  expect(shown({ discountMoney: 20 })).toBe(
    "总天数 90天; 优惠金额 ￥20; 实际支付金额 ￥2980(包含减脂工具包费用￥299); 退款金额 ￥2000",
  );
  expect(shown({ expressStatus: 2 })).toBe("总天数 90天; 实际支付金额 ￥2980; 退款金额 ￥2000");
  expect(shown({ type: "GuardPeriod" })).toBe(
    "守护期天数 30天; 商品金额 ￥300; 实际支付金额 ￥2980; 可退金额 ￥2000",
  );
  expect(shown({ type: "Ordinary" })).toBe("优惠金额 ￥0; 实际支付金额 ￥2980");
  expect(shown({ type: "Course" })).toBe("");
});

test("a first membership is dated by its payment until it has begun", () => {
  expect(timeLabel({ ...offer, orderStatus: 4 }, 4)).toBe("订单付款时间：");
  expect(timeLabel({ ...offer, orderStatus: 2 }, 2)).toBe("订单付款时间：");
  expect(timeLabel({ ...offer, orderStatus: 10 }, 4)).toBe("成为会员时间：");
});
