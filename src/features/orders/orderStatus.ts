import type { OrderStatus } from "@/types/order";

const texts: Record<OrderStatus, string> = {
  0: "已取消",
  1: "待付款",
  2: "待发货",
  3: "待收货",
  4: "待评价",
  5: "交易成功",
  6: "退款中",
  7: "退款成功",
  8: "退款失败",
  9: "已收到货",
  10: "服务中",
};

export const getOrderStatus = (status: OrderStatus): string => texts[status] ?? "";

/** Goals are paid for by other users' help. */
export const isGoal = ({ type }: { type: string }) => type === "Dream" || type === "SupportDream";
