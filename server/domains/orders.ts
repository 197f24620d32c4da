/*
 * Gives each member a list of orders, works out instalment offers and answers requests about
 * parcels. Everyone has two unpaid orders; members whose vipType is not 1 also have a paid one
 * with the starter kit. Tracking and confirming both look the order up through parcelOf, within
 * the member's own list. Confirming the kit also finishes a key task, which ties this code to the
 * member's daily tasks.
 */
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { StageOffer } from "@/types/payment";
import { on } from "../api";
import { each } from "../records";
import { refuse } from "../refusal";
import { finishTask } from "./keyTasks";
import type { Member } from "./members";

export interface Order {
  id: string;
  /** Yuan. */
  money: number;
  /**
   * Empty when the order can't be paid in instalments.
   */
  huaBei: StageOffer[];
  isPaid: boolean;
  /** Of goods. */
  parcel?: Parcel;
  /** It carries the kit with which a service starts. */
  isKit?: true;
}

export interface Parcel {
  state: "packing" | "sent" | "received";
  /** Newest first. */
  nodes: { nodeStr: string; time: string }[];
}

/**
 * The time is counted back from the moment of the call and then fixed as text.
 */
const node = (nodeStr: string, hoursAgo: number) => ({
  nodeStr,
  time: dayjs().subtract(hoursAgo, "hour").format("YYYY-MM-DD HH:mm:ss"),
});

const packing = () => [node("仓库正在打包您的减脂工具箱", 5)];
const journey = () => [
  node("【上海市】快递员正在派件，请保持电话畅通", 2),
  node("【上海市】快件已到达徐汇营业点", 8),
  node("【上海市】快件到达上海转运中心", 31),
  node("【杭州市】快件离开杭州转运中心，发往上海转运中心", 46),
  node("【杭州市】快递员已取件", 53),
];

/**
 * Rounds to two decimals. For 1980 yuan over 3 months the fee is 11.88 a month, taken on the whole
 * sum, and the price 660 + 11.88 = 671.88.
 */
const cents = (yuan: number) => Math.round(yuan * 100) / 100;

/** Instalments are offered from 500 yuan on, at 0.6 % a month. */
export const stageOffers = (money: number): StageOffer[] =>
  (money < 500 ? [] : [3, 6, 12]).map((stage) => ({
    stage,
    price: cents(money / stage + money * 0.006),
    serviceCharge: cents(money * 0.006),
    isGood: stage === 6,
  }));

function kitParcel({ vipType, needsDietitian }: Member): Parcel {
  // Comes first: a member who still needs a dietitian has a kit in packing, whatever the vipType.
  if (needsDietitian) return { state: "packing", nodes: packing() };
  return { state: vipType === 2 ? "sent" : "received", nodes: journey() };
}

/**
 * The ids 1001 and 1002 are the same for every member, so an order id means something only
 * together with its member.
 */
export const orders = each((member: Member): Order[] => [
  { id: "1001", money: 1980, huaBei: stageOffers(1980), isPaid: false },
  { id: "1002", money: 99, huaBei: [], isPaid: false },
  ...(member.vipType === 1
    ? []
    : [
        {
          id: `${member.id}01`,
          money: 2980,
          huaBei: [],
          isPaid: true,
          parcel: kitParcel(member),
          isKit: true as const,
        },
      ]),
]);

/**
 * Undefined for members with vipType 1, who have no kit.
 */
export const kitOrderOf = (member: Member) => orders(member).find(({ isKit }) => isKit);

function parcelOf(member: Member, orderId: string): { order: Order; parcel: Parcel } {
  const order = orders(member).find(({ id }) => id === orderId);
  // An unknown order and one without a parcel get the same refusal.
  if (!order?.parcel) throw refuse("没有找到该订单的物流信息");
  return { order, parcel: order.parcel };
}

const deliveryStatus: Record<Parcel["state"], number> = { packing: -1, sent: 3, received: 7 };

export const handlers = [
  on($baseUrl.selectOrderLogistics).forMember(({ member, data }) => {
    const { state, nodes } = parcelOf(member, data.orderId).parcel;
    return { deliveryStatus: deliveryStatus[state], logisticsInfoItem: nodes };
  }),

  on($baseUrl.updateConfirmGoods).forMember(({ member, data }) => {
    const { order, parcel } = parcelOf(member, data.orderId);
    // Only packing is refused; a parcel that was already received may be confirmed again.
    if (parcel.state === "packing") throw refuse("商品还未发货");
    order.parcel = { ...parcel, state: "received" };
    if (order.isKit) finishTask(member, "ConfirmFatReductionKitExpress");
  }),
];
