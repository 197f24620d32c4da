import dayjs from "dayjs";
import { later } from "../../later";
import { refuse } from "../../refusal";
import type { Order, Parcel } from "./orders";

const node = (nodeStr: string, hoursAgo = 0) => ({
  nodeStr,
  time: dayjs().subtract(hoursAgo, "hour").format("YYYY-MM-DD HH:mm:ss"),
});

export const packing = (hoursAgo = 0): Parcel => ({
  state: "packing",
  nodes: [node("仓库正在打包您的商品", hoursAgo)],
});

const courierNumber = () => `SF${String(Math.random()).slice(2, 15).padEnd(13, "0")}`;

export const travelling = (): Parcel => ({
  state: "sent",
  number: courierNumber(),
  nodes: [
    node("【上海市】快递员正在派件，请保持电话畅通", 2),
    node("【上海市】快件已到达徐汇营业点", 8),
    node("【上海市】快件到达上海转运中心", 31),
    node("【杭州市】快件离开杭州转运中心，发往上海转运中心", 46),
    node("【杭州市】快递员已揽收", 53),
  ],
});

/** The buyer has it. */
export const received = ({ nodes, ...parcel }: Parcel, hoursAgo = 0): Parcel => ({
  ...parcel,
  state: "received",
  nodes: [node("【上海市】包裹已签收，感谢使用", hoursAgo), ...nodes],
});

export const delivered = () => received(travelling(), 1);

/** Whoever was refused a refund still gets the goods. */
const isWaiting = ({ status, parcel }: Order) =>
  parcel?.state === "packing" && (status === 2 || status === 8);

/** The shop hands it to the courier. */
export function send(order: Order) {
  if (!order.parcel || !isWaiting(order)) throw refuse("该订单没有待发的包裹");
  const { nodes } = order.parcel;
  order.parcel = {
    state: "sent",
    number: courierNumber(),
    nodes: [node("【杭州市】快递员已揽收"), ...nodes],
  };
  if (order.status === 2) order.status = 3;
}

const MINUTES_TO_PACK = 3;

/** What still waits by then: it may have been sent, or a refund asked for. */
export function sendSoon(order: Order) {
  later(MINUTES_TO_PACK * 60_000, () => {
    if (isWaiting(order)) send(order);
  });
}
