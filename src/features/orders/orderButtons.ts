import type { OrderStatus, OrderType } from "@/types/order";

/** What an order page can offer, in its words. Those about a goal lead nowhere yet. */
export const orderButtons = {
  pay: "立即付款",
  help: "去求助圆梦",
  remind: "提醒发货",
  urge: "催促发货",
  receive: "确认收货",
  rate: "去评价",
  refund: "退款详情",
  remove: "删除订单",
  cancel: "取消订单",
  logistics: "查看物流",
  goal: "查看圆梦详情",
  cancelRefund: "取消退款",
} as const;
export type OrderButton = keyof typeof orderButtons;

/** By status; the main button first. */
export type ButtonTable = Partial<Record<OrderStatus, OrderButton[]>>;
export type ButtonRule = Partial<Record<OrderType, ButtonTable>>;

/** The buttons of a type, else those of all others; on top of both, what holds for every type. */
export const buttonsOf = (
  { type, orderStatus }: { type: string; orderStatus: OrderStatus },
  rule: ButtonRule,
  others: ButtonTable,
  always: ButtonTable,
): OrderButton[] => always[orderStatus] ?? (rule[type as OrderType] ?? others)[orderStatus] ?? [];
