import dayjs from "dayjs";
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

export const travelling = (): Parcel => ({
  state: "sent",
  nodes: [
    node("【上海市】快递员正在派件，请保持电话畅通", 2),
    node("【上海市】快件已到达徐汇营业点", 8),
    node("【上海市】快件到达上海转运中心", 31),
    node("【杭州市】快件离开杭州转运中心，发往上海转运中心", 46),
    node("【杭州市】快递员已取件", 53),
  ],
});

export const delivered = (): Parcel => ({ ...travelling(), state: "received" });

/** The shop hands it to the courier. */
export function send(order: Order) {
  if (order.status !== 2 || !order.parcel) throw refuse("该订单没有待发的包裹");
  const { nodes } = order.parcel;
  order.parcel = { state: "sent", nodes: [node("【杭州市】快递员已取件"), ...nodes] };
  order.status = 3;
}
