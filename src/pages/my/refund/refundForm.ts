type Reasons = Record<string, string>;

/** The last reason is for all that the others don't say. */
export const elseKey = (reasons: Reasons) => String(Object.keys(reasons).length);

/** The chosen reasons as they are sent: the last one with the user's own words. */
export function reasonsToSend(reasons: Reasons, chosen: string[], elseText: string): string[] {
  const last = elseKey(reasons);
  const texts = chosen
    .filter((key) => key !== last)
    .sort()
    .map((key) => reasons[key] ?? "");
  if (!chosen.includes(last)) return texts;
  const [number = ""] = (reasons[last] ?? "").split(".");
  return [...texts, `${number}.${elseText || "其他"}`];
}

export function amountProblem(amount: number, realPrice: number): string | undefined {
  if (!/^\d+(\.\d{0,2})?$/.test(String(amount))) return "退坑金额不能超过小数点后两位";
  return amount > realPrice ? "退款金额不能大于付款金额" : undefined;
}
