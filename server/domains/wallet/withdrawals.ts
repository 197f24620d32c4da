import { randomUUID } from "node:crypto";
import dayjs, { type Dayjs } from "dayjs";
import { isAmount } from "@/common/yuan";
import type { WithdrawStatus } from "@/types/wallet";
import { each } from "../../records";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { balanceOf, move } from "./movements";

interface Withdrawal {
  readonly id: string;
  readonly cents: number;
  status: WithdrawStatus;
  /** Its last step. */
  at: Dayjs;
  auditNotes: string;
}

const seeds: [daysAgo: number, yuan: number, status: WithdrawStatus, auditNotes: string][] = [
  [2, 88, 0, ""],
  [9, 500, 1, ""],
  [12, 200, 2, "支付宝账号与姓名不一致"],
  [30, 300.5, 1, ""],
];

/** Newest first. */
export const withdrawals = each(({ vipType }: Member): Withdrawal[] =>
  (vipType > 2 ? seeds : []).map(([daysAgo, yuan, status, auditNotes], place) => ({
    id: `${place}`,
    cents: Math.round(yuan * 100),
    status,
    at: dayjs()
      .startOf("day")
      .subtract(daysAgo * 24 - 15, "hour"),
    auditNotes,
  })),
);

/** The money leaves the balance at once. */
export function withdraw(member: Member, amount: string, notes: string) {
  if (!isAmount(amount)) throw refuse("提现金额不正确");
  const cents = Math.round(Number(amount) * 100);
  if (cents > balanceOf(member)) throw refuse("可提现金额不足");
  move(member, { cents: -cents, typeName: "提现", notes });
  withdrawals(member).unshift({
    ...{ id: randomUUID(), cents, status: 0, at: dayjs(), auditNotes: "" },
  });
}

/** Answers the one that waits longest; a refusal gives the money back. */
export function reviewWithdrawal(member: Member, isApproved: boolean, auditNotes: string) {
  const waiting = withdrawals(member).findLast(({ status }) => status === 0);
  if (!waiting) throw refuse("没有待审核的提现");
  Object.assign(waiting, { status: isApproved ? 1 : 2, at: dayjs(), auditNotes });
  if (!isApproved) {
    move(member, { cents: waiting.cents, typeName: "提现退回", notes: auditNotes });
  }
}
