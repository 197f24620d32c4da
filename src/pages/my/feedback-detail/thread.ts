import type { Feedback } from "@/types/feedback";

/** What the user can do about a ticket: judge the operator's last answer, or add to it. */
export function threadOffers({ feedBackStatus, logItems }: Feedback) {
  const lastAnswer = (logItems ?? []).map(({ isAdmin }) => isAdmin).lastIndexOf(true);
  return {
    /** Place of the entry that waits for a verdict; -1 for none. */
    verdictAt: feedBackStatus === 1 ? lastAnswer : -1,
    canAdd: feedBackStatus === 0,
  };
}

/** How the ticket stands after a verdict: 1 solved, 2 not yet. */
export const afterVerdict = (
  verdict: 1 | 2,
): Pick<Feedback, "feedBackStatus" | "feedBackStatusStr"> =>
  verdict === 1
    ? { feedBackStatus: 9, feedBackStatusStr: "已解决" }
    : { feedBackStatus: 0, feedBackStatusStr: "跟进中" };
