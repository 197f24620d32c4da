import type { OrderDetail } from "@/types/order";

interface Head {
  state: string;
  /** Beside the state. */
  note?: string;
  lines: string[];
}

const received = "订单已确认收货";

/** What the detail says of an order's state. */
export function headOf(order: OrderDetail): Head {
  const isParcel = order.expressType === 1;
  const reason = `退款原因:${order.applyRefundNotes ?? ""}`;
  switch (order.orderStatus) {
    case 0:
      return { state: "已取消", lines: [] };
    case 1:
      return { state: "待付款", lines: [] };
    case 2:
      return {
        state: "待发货",
        note: "用户已付款",
        lines: [`商品已下单 下单时间:${order.createTime}`],
      };
    case 3:
      return {
        state: "待收货",
        note: "收到商品，请检查无误后再签收",
        lines: order.describe ? [order.describe] : [],
      };
    case 4:
      return { state: "待评价", note: "请完成评价", lines: [received] };
    case 5:
      return { state: "已完成", note: "已完成评价", lines: [received] };
    case 6:
      return { state: "退款中", lines: [reason, `退款申请时间:${order.applyRefundTime ?? ""}`] };
    case 7:
      return { state: "已退款", lines: [reason, `退款时间:${order.refundTime ?? ""}`] };
    case 8:
      return {
        state: "退款失败",
        lines: [
          `审核不通过原因：${order.applyRefundAuditNotes ?? ""}`,
          `审核时间:${order.applyRefundAuditTime ?? ""}`,
        ],
      };
    case 9:
      return { state: isParcel ? "已收货" : "付款成功", lines: isParcel ? [received] : [] };
    case 10:
      return { state: "服务中...", lines: [] };
    default:
      return { state: "", lines: [] };
  }
}
