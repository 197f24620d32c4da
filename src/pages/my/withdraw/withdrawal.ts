import { isAmount } from "@/common/yuan";

/** Why an amount can't be withdrawn from what is available; both are texts of yuan. */
export function problemOf(available: string, amount: string): string | undefined {
  if (!(Number(available) > 0)) return "暂无可提现金额";
  if (!amount) return "请输入提现金额";
  if (!isAmount(amount)) return "输入的金额格式不对";
  return Number(amount) > Number(available) ? "提现金额不能大于可提现金额" : undefined;
}
