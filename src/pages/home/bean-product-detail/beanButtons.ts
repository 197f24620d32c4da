import type { ProductInfo, SpecAnswer } from "@/types/product";

/** What the page's foot offers: the way to more beans, nothing, or the exchange. */
export function footOf({
  buyType,
  isSpec,
}: Pick<ProductInfo, "buyType" | "isSpec">): "lacksBeans" | "soldOut" | "exchange" {
  if (isSpec > 0) return "exchange";
  if (buyType === 2) return "lacksBeans";
  return buyType === 1 ? "soldOut" : "exchange";
}

interface SpecButton {
  text: string;
  leadsTo?: "guide" | "order";
}

/** The sheet's button, for the unit of just the values that are marked. */
export function specButtonOf(answer: SpecAnswer | undefined): SpecButton {
  const unit = answer?.spec;
  if (!unit) return { text: "确定" };
  if (unit.isStock && unit.stock <= 0) return { text: "库存不足" };
  return answer.msg ? { text: answer.msg, leadsTo: "guide" } : { text: "确定", leadsTo: "order" };
}
