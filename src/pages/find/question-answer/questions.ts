export const STEPS = 7;

const first = {
  question: "你现在的身份是？",
  target: "根据您的身份，推荐最优的方案",
  questionType: 0,
  answer: ["学生", "全职太太", "上班族", "商务人士", "自由职业/个体经营"],
};

const later = {
  question: "计划多久达到瘦身效果？",
  target: "",
  questionType: 0,
  answer: ["一个月", "二个月", "三个月", "半年", "一年甚至更久"],
};

export type Question = typeof first;

export const questionOf = (step: number): Question => (step === 1 ? first : later);
