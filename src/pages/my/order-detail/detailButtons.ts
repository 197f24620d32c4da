import {
  type ButtonRule,
  type ButtonTable,
  buttonsOf,
  type OrderButton,
} from "@/features/orders/orderButtons";
import type { OrderDetail } from "@/types/order";

const onlyPay: ButtonTable = { 1: ["pay", "cancel"] };

const byType: ButtonRule = {
  NewVIP: { 1: ["pay", "cancel"], 2: ["remind"], 3: ["receive", "logistics"], 4: ["rate"] },
  Course: { 1: ["pay", "cancel"], 3: ["receive", "logistics"], 4: ["rate"] },
  Dream: { 1: ["help", "cancel"], 2: ["urge"], 3: ["receive", "logistics"], 4: ["rate", "goal"] },
  SupportDream: { 1: ["pay", "cancel", "goal"], 4: ["rate", "goal"] },
  Exchange: { 2: ["urge"], 3: ["receive", "logistics"], 4: ["rate"] },
};

const always: ButtonTable = { 6: ["refund", "cancelRefund"] };

/** What the detail offers for an order; the list offers something else. */
export const detailButtons = (order: OrderDetail): OrderButton[] =>
  buttonsOf(order, byType, onlyPay, always);
