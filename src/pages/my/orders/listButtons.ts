import {
  type ButtonRule,
  type ButtonTable,
  buttonsOf,
  type OrderButton,
} from "@/features/orders/orderButtons";
import type { OrderListItem } from "@/types/order";

const onlyPay: ButtonTable = { 1: ["pay"] };

const byType: ButtonRule = {
  NewVIP: { 1: ["pay"], 2: ["remind"], 3: ["receive", "logistics"], 4: ["rate"] },
  RenewVIP: { 1: ["pay"], 4: ["rate"] },
  Course: { 1: ["pay"], 3: ["receive", "logistics"], 4: ["rate"] },
  Dream: { 1: ["help"], 2: ["remind"], 3: ["receive", "logistics"], 4: ["rate", "goal"] },
  SupportDream: { 1: ["pay", "goal"], 4: ["rate", "goal"] },
  Ordinary: { 1: ["pay"], 2: ["remind"], 3: ["receive", "logistics"], 4: ["rate"] },
};

const always: ButtonTable = { 0: ["remove"], 6: ["refund", "cancelRefund"], 7: ["remove"] };

/** What the list offers for an order; its detail offers something else. */
export function listButtons(order: OrderListItem): OrderButton[] {
  const { type, bigType, orderStatus } = order;
  const isUnrated = type === "Ordinary" && bigType === "point" && orderStatus === 4;
  return isUnrated ? [] : buttonsOf(order, byType, onlyPay, always);
}
