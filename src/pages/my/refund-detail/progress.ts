import { discountRow, type InfoRow, yuan } from "@/features/refunds/infoRow";
import type { OrderType } from "@/types/order";
import type { RefundInfo } from "@/types/refund";

interface Head {
  title: string;
  lines: string[];
}

export function headOf(refund: RefundInfo): Head {
  switch (refund.status) {
    case 0: {
      const isAwaited = refund.logisticsStatus === 0;
      return { title: isAwaited ? "请退货并填写物流单号" : "请等待商家处理", lines: [] };
    }
    case 1:
      return { title: "已退款", lines: [`退款时间 ${refund.refundTime ?? ""}`] };
    case 2:
      return {
        title: "退款审核不通过",
        lines: [
          `失败原因：${refund.applyRefundAuditNotes ?? ""}`,
          `审核时间：${refund.applyRefundAuditTime ?? ""}`,
        ],
      };
    default:
      return { title: "", lines: [] };
  }
}

const length = (refund: RefundInfo) => `${refund.objectValue ?? 0}${refund.unit ?? ""}`;
const applied = ({ applyRefundTime }: RefundInfo): InfoRow => ({
  label: "申请退款时间：",
  value: applyRefundTime,
});
const sums = (refund: RefundInfo, ...between: InfoRow[]): InfoRow[] => [
  { label: "实际支付金额", value: yuan(refund.realPrice) },
  ...between,
  { label: "退款金额", value: yuan(refund.refundPrice), isRed: true },
];

function kitRow({ isReduceTool, reduceToolMoney }: RefundInfo): InfoRow[] {
  if (isReduceTool === null || isReduceTool === undefined) return [];
  const value = isReduceTool ? yuan(0) : `-${yuan(reduceToolMoney)}`;
  return [{ label: "扣除减脂工具包费用", value, isRed: true }];
}

const prolonged = (bought: (refund: RefundInfo) => InfoRow) => (refund: RefundInfo) => [
  { label: "下单付款时间：", value: refund.showTime },
  applied(refund),
  bought(refund),
  refund.refundPoint
    ? { label: `抵扣营养币（${refund.refundPoint})币`, value: yuan(refund.deductionMoney) }
    : { label: "优惠金额", value: yuan(refund.discountMoney) },
  ...sums(refund),
];

const byType: Partial<Record<OrderType, (refund: RefundInfo) => InfoRow[]>> = {
  Ordinary: (refund) => [
    { label: "订单下单时间：", value: refund.showTime },
    applied(refund),
    {
      label: "选择售后类型",
      value: refund.isRefundTool ? "我要退货退款" : "我要退款（无须退货）",
    },
    { label: "优惠金额", value: yuan(refund.discountMoney) },
    ...sums(refund),
  ],
  NewVIP: (refund) => [
    { label: refund.userType === 2 ? "下单时间：" : "成为会员时间：", value: refund.showTime },
    applied(refund),
    { label: `总${refund.unit ?? ""}数`, value: length(refund) },
    ...discountRow(refund.discountMoney),
    ...sums(refund, ...kitRow(refund)),
  ],
  RenewVIP: prolonged((refund) => ({
    label: `续费${refund.unit ?? ""}数`,
    value: length(refund),
  })),
  GuardPeriod: prolonged(({ guardDays }) => ({
    label: "守护期天数",
    value: `${guardDays ?? 0}天`,
  })),
};

/** Null: nothing is known to show for such an order. */
export const progressRows = (refund: RefundInfo): InfoRow[] | null =>
  byType[refund.type]?.(refund) ?? null;
