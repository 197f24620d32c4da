/** What is chosen for a wager. */
export const lists = {
  day: { label: "天数：", options: ["21天", "30天", "60天", "90天", "180天"] },
  start: { label: "开始日期：", options: ["明天", "后天"] },
  vacation: { label: "可休假天数：", options: ["1天", "3天", "5天", "7天", "10天", "15天"] },
  end: { label: "结束后保持多久不反弹：", options: ["7天", "10天", "14天", "15天", "21天"] },
};

export type ListName = keyof typeof lists;
