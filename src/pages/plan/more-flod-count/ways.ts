const flip = { reward: "翻牌机会+1" };

/** Each earns a flip a day. */
export const punchClockList = [
  { imagePth: "balance.png", title: "上称打卡", ...flip },
  { imagePth: "breakfast-logo.png", title: "早餐打卡", ...flip },
  { imagePth: "lunch-logo.png", title: "午餐打卡", ...flip },
  { imagePth: "dinner-logo.png", title: "晚餐打卡", ...flip },
  { imagePth: "my-life-record-water-icon.png", title: "喝水打卡", ...flip },
  { imagePth: "yesterday-summary.png", title: "昨日总结打卡", ...flip },
  { imagePth: "tomorrow-plan.png", title: "明日计划打卡", ...flip },
  { imagePth: "sport-plan.png", title: "运动打卡", ...flip },
  { imagePth: "book.png", title: "营养小课堂打卡", ...flip },
];
