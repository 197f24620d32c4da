import type { PaidOrder } from "@/types/order";

const HOME = "/pages/example/index";

/** Whether a paid order keeps its buyer on the page, with a button to see it. */
export const keepsBuyer = ({ orderBigType }: PaidOrder) => orderBigType === 0 || orderBigType === 4;

/** Where all others lead. */
export function pageAfter({ orderType, isBindDietitian }: PaidOrder): string {
  if (orderType === 1) return "/pages/chat/index/index";
  const needsDietitian = orderType === 0 && Number(isBindDietitian) !== 1;
  return needsDietitian ? "/pages/home/confirm-dietitian/confirm-dietitian" : HOME;
}
