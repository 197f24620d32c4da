import { $baseUrl, $http } from "@/api";
import { recordOf } from "@/api/replyRules";
import { isSince } from "@/api/serverClock";
import { foundIn, sendOnce } from "@/common/sendOnce";

export const requestWithdrawal = sendOnce({
  name: "withdrawal",
  send: (form) => $http($baseUrl.withdraw, form, true),
  find: ({ withdrawalAmount }, since) =>
    foundIn(
      recordOf($http($baseUrl.financialDetails, { pageIndex: 1, pageSize: 20 }, true)),
      (wallet) =>
        wallet?.detailList.list?.some(
          ({ inOrOut, realMoney, createTime }) =>
            inOrOut !== "in" &&
            Number(realMoney) === Number(withdrawalAmount) &&
            isSince(createTime, since),
        ),
    ),
  isPaid: () => true,
  tell: ({ withdrawalAmount }) => `${withdrawalAmount}元的提现申请已提交成功`,
});
