export const OWN_NAME = "自定义";

/** The number of an amount such as "200ml". */
export const millilitresIn = (desc: string) => desc.replace("ml", "");

/** The amount that a reminder names, as a suggestion unless it is the member's own. */
export const amountText = ({ remindName, desc }: { remindName: string; desc: string }) =>
  (remindName === OWN_NAME ? "" : "建议") + desc;

/** What is wrong with an amount, if anything. */
export function amountFault(ml: number): string | undefined {
  if (Number.isNaN(ml)) return "请输入数字";
  return ml < 100 || ml > 500 ? "设置的喝水量不能大于500且不能小于100" : undefined;
}
