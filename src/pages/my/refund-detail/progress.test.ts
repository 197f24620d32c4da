import { expect, test } from "vitest";
import type { RefundInfo } from "@/types/refund";
import { headOf, progressRows } from "./progress";

const refund = { type: "NewVIP", reduceToolMoney: 299 } as RefundInfo;

test.each([
  [{ status: 0, logisticsStatus: 0 }, ["请退货并填写物流单号"]],
  [{ status: 0, logisticsStatus: -1 }, ["请等待商家处理"]],
  [{ status: 0, logisticsStatus: 2 }, ["请等待商家处理"]],
  [{ status: 1, refundTime: "今天" }, ["已退款", "退款时间 今天"]],
  [
    { status: 2, applyRefundAuditNotes: "已拆封", applyRefundAuditTime: "今天" },
    ["退款审核不通过", "失败原因：已拆封", "审核时间：今天"],
  ],
  [{ status: 9 }, [""]],
])("%j is headed %j", (state, texts) => {
  const { title, lines } = headOf({ ...refund, ...state } as RefundInfo);
  expect([title, ...lines]).toEqual(texts);
});

const valueOf = (label: string, more: Partial<RefundInfo>) =>
  progressRows({ ...refund, ...more })?.find((row) => row.label === label)?.value;

test("the kit's fee is told where there is a choice about it", () => {
  const label = "扣除减脂工具包费用";
  expect(valueOf(label, { isReduceTool: null })).toBeUndefined();
  expect(valueOf(label, { isReduceTool: true })).toBe("￥0");
  expect(valueOf(label, { isReduceTool: false })).toBe("-￥299");
});

test("coins take the place of the discount", () => {
  const renewal = { type: "RenewVIP", discountMoney: 20, deductionMoney: 30 } as const;
  expect(valueOf("优惠金额", { ...renewal, refundPoint: 0 })).toBe("￥20");
  expect(valueOf("优惠金额", { ...renewal, refundPoint: 3000 })).toBeUndefined();
  expect(valueOf("抵扣营养币（3000)币", { ...renewal, refundPoint: 3000 })).toBe("￥30");
});
