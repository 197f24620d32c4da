export type RewardType =
  "nutritionCoin" | "redEnvelopes" | "refuelingCard" | "fragment" | "knowledgeMedal";

export interface FlipCard {
  /** Lies face down. */
  isFlod: boolean;
  hasReward: boolean;
  isReceive: boolean;
  type: RewardType | "";
}

/** In layout units: the card, and what its face holds. */
export interface BoxSizes {
  card: { width: number; height: number };
  coin: { width: number; height: number };
  envelope: { width: number; height: number; text: number };
  /** Above and below the medal. */
  medalMargin: number;
}

export const rewardBoxSize: BoxSizes = {
  card: { width: 204, height: 268 },
  coin: { width: 98, height: 148 },
  envelope: { width: 124, height: 164, text: 24 },
  medalMargin: 40,
};

export const missedRewardBoxSize: BoxSizes = {
  card: { width: 144, height: 190 },
  coin: { width: 56, height: 85 },
  envelope: { width: 88, height: 116, text: 18 },
  medalMargin: 25,
};

const card = (type: FlipCard["type"], isReceive = false): FlipCard => ({
  ...{ isFlod: false, hasReward: true, isReceive, type },
});
const covered: FlipCard = { ...card(""), isFlod: true };

/** The cards of a sample day. */
export const reward: FlipCard[] = [
  { ...covered, isReceive: true },
  card("nutritionCoin", true),
  card("redEnvelopes"),
  card("refuelingCard"),
  card("fragment"),
  card("knowledgeMedal"),
  { ...card(""), hasReward: false },
  covered,
  covered,
];

export const yesterdayReward = [
  card("nutritionCoin", true),
  card("redEnvelopes"),
  card("knowledgeMedal"),
];

export const prizes = [
  "138****2561 获得10元红包",
  "159****8032 获得1000营养币",
  "186****4417 获得营养学知识勋章",
];

export const rules = [
  "1、每个VIP会员每天自动获得3次翻牌机会，翻牌后有机会获得金币、红包、1-3天会期加油卡、7天VIP会期卡碎片、营养学知识勋章。加油卡、7天天VIP会期卡仅限会期中会员、过期会员使用。",
  "2、获得额外翻牌机会方式：打卡、用金币兑换（10金币）。",
  "3、官方不定期举行赠送活动，可额外领取翻牌机会。",
  "4、翻牌机会限当天使用，隔天自动清零。",
];
