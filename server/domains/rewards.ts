/*
 * Gives out beans for memberships, first weigh-ins and surveys. The last two are earned at once,
 * but a membership only notes down rewards, which `catchUp` pays when they are due. It must
 * therefore run for a member before the balance is read, and it also takes back what a refunded
 * order had brought.
 */
import dayjs, { type Dayjs } from "dayjs";
import { each } from "../records";
import {
  DAYS_TO_REWARD,
  FRIENDS_WEIGH_IN_BEANS,
  membershipBeans,
  SURVEY_BEANS,
} from "./coinGuides";
import { earnCoins, takeBackCoins } from "./coins";
import { findMember, type Member } from "./members";
import type { Order } from "./shop/orders";

/** For a membership, as long as its order isn't refunded. */
interface Reward {
  readonly order: Order;
  readonly point: number;
  readonly notes: string;
  readonly due: Dayjs;
  isPaid: boolean;
}

const rewards = each((): Set<Reward> => new Set());
const rewardedSurveys = each((): Set<string> => new Set());

const referrerOf = ({ referrerId }: Member) => findMember(({ id }) => id === referrerId);

export function rewardMembership(member: Member, order: Order) {
  const paidAt = dayjs();
  // The order itself is kept, not just its id, because `catchUp` looks at its status on each run.
  const common = { order, isPaid: false };
  rewards(member).add({
    ...common,
    point: membershipBeans("becomeVipList", order.goods),
    notes: "成为VIP会员",
    due: paidAt,
  });
  // The buyer's reward is due at once, the referrer's only after `DAYS_TO_REWARD` days. Without a
  // referrer there is just the first.
  const friend = referrerOf(member);
  if (!friend) return;
  rewards(friend).add({
    ...common,
    point: membershipBeans("recommendVipList", order.goods),
    notes: "推荐好友成为VIP会员",
    due: paidAt.add(DAYS_TO_REWARD, "day"),
  });
}

export function rewardFirstWeighIn(member: Member) {
  const friend = referrerOf(member);
  if (friend) earnCoins(friend, FRIENDS_WEIGH_IN_BEANS, "好友首次上称");
}

/** Once for each survey, however often it is answered. */
export function rewardAnswers(member: Member, surveyId: string) {
  if (rewardedSurveys(member).has(surveyId)) return;
  rewardedSurveys(member).add(surveyId);
  earnCoins(member, SURVEY_BEANS, "填写问卷");
}

export function catchUp(member: Member) {
  for (const reward of rewards(member)) {
    const { order, point, notes, due, isPaid } = reward;
    // A refunded reward that was paid is taken back; one still waiting is just dropped. Deleting
    // it makes sure that this happens once, and a Set allows it during the loop.
    if (order.status === 7) {
      if (isPaid) takeBackCoins(member, point, `退款收回：${notes}`);
      rewards(member).delete(reward);
    } else if (!isPaid && !due.isAfter(dayjs())) {
      earnCoins(member, point, notes);
      // Set on the reward itself, as `isPaid` above is only a copy. Without it, each later run
      // would pay again.
      reward.isPaid = true;
    }
  }
}
