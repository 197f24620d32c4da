import type { Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../../api";
import { pageOf } from "../../lists";
import { balanceOf, earnedToday, inYuan, movements } from "./movements";
import { realNameOf, sendRealName } from "./realNames";
import { withdraw, withdrawals } from "./withdrawals";

const timeText = (at: Dayjs) => at.format("YYYY-MM-DD HH:mm:ss");

export const handlers = [
  on($baseUrl.financialDetails).forMember(({ member, data }) => {
    const { list, ...marks } = pageOf(movements(member), data.pageIndex, data.pageSize);
    return {
      allMoney: inYuan(balanceOf(member)),
      todayMoney: inYuan(earnedToday(member)),
      detailList: {
        ...marks,
        list: list.map(({ id, at, cents, typeName, notes, point }) => ({
          id,
          typeName,
          inOrOut: cents < 0 ? "out" : "in",
          realMoney: inYuan(Math.abs(cents)),
          notes,
          realPoint: point,
          createTime: timeText(at),
        })),
      },
    };
  }),

  on($baseUrl.withdraw).forMember(({ member, data }) =>
    withdraw(member, String(data.withdrawalAmount), String(data.note ?? "")),
  ),

  on($baseUrl.withdrawDetail).forMember(({ member, data }) => {
    const asked = withdrawals(member).filter(
      ({ status }) => status === Number(data.WithdrawStatus),
    );
    const { list, ...marks } = pageOf(asked, data.pageIndex, data.pageSize);
    return {
      ...marks,
      list: list.map(({ id, cents, at, auditNotes }) => ({
        id,
        realMoney: inYuan(cents),
        auditNotes,
        auditTime: timeText(at),
      })),
    };
  }),

  on($baseUrl.queryAuthentication).forMember(({ member }) => realNameOf(member)),
  on($baseUrl.identityAuthentication).forMember(({ member, data }) => sendRealName(member, data)),
];
