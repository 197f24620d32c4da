import { discountRow, type InfoRow, yuan } from "@/features/refunds/infoRow";
import type { OrderType } from "@/types/order";
import type { OrderRefund } from "@/types/refund";

const length = (offer: OrderRefund) => `${offer.objectValue ?? 0}${offer.unit ?? ""}`;

const byType: Partial<Record<OrderType, (offer: OrderRefund) => InfoRow[]>> = {
  Ordinary: (offer) => [
    { label: "优惠金额", value: yuan(offer.discountMoney) },
    { label: "实际支付金额", value: yuan(offer.realPrice) },
  ],
  NewVIP: (offer) => [
    { label: `总${offer.unit ?? ""}数`, value: length(offer) },
    ...discountRow(offer.discountMoney),
    {
      label: "实际支付金额",
      value: yuan(offer.realPrice),
      hint: hasKitChoice(offer) ? undefined : `(包含减脂工具包费用${yuan(offer.reduceToolMoney)})`,
    },
  ],
  RenewVIP: (offer) => [
    { label: `续费${offer.unit ?? ""}数`, value: length(offer) },
    ...discountRow(offer.discountMoney),
    { label: "续费支付金额", value: yuan(offer.realPrice) },
  ],
  GuardPeriod: (offer) => [
    { label: "守护期天数", value: `${offer.guardDays ?? 0}天` },
    { label: "商品金额", value: yuan(offer.price) },
    { label: "实际支付金额", value: yuan(offer.realPrice) },
  ],
};

/** What is known of an order before the sum that is paid back. Some types have nothing to show. */
export const offerRows = (offer: OrderRefund): InfoRow[] => byType[offer.type]?.(offer) ?? [];

/** The sum itself; that of goods is typed by the user. */
export function refundRow({ type, refundPrice }: OrderRefund): InfoRow[] {
  if (type === "Ordinary" || !byType[type]) return [];
  const label = type === "GuardPeriod" ? "可退金额" : "退款金额";
  return [{ label, value: yuan(refundPrice), isRed: true }];
}

export const hasKitChoice = ({ type, expressStatus }: OrderRefund) =>
  type === "NewVIP" && expressStatus === 2;

export function timeLabel({ type, orderStatus }: OrderRefund, userType?: number): string {
  if (type === "NewVIP") {
    return orderStatus === 4 || userType === 2 ? "订单付款时间：" : "成为会员时间：";
  }
  return { RenewVIP: "续费时间：", GuardPeriod: "下单时间：" }[type as string] ?? "";
}
