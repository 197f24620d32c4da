/** What the page shows until dreams can be published. */
export const dream = {
  goal: "我想在30天内减5kg",
  nickName: "小满",
  raised: { from: "0元", now: "500元", to: "1000元", percent: 30 },
};

export const moneyList = [10, 20, 30, 50, 100, 200];

const other = { chips: [], counts: [], columns: ["完成金额", "总金额"], last: "888元" };

/** The tabs under a dream. */
export const tabs = [
  {
    text: "支持人员",
    chips: ["排行榜", "按时间倒序"],
    counts: [],
    columns: ["总支持金额", "时间"],
    last: "2021-11-08",
  },
  { ...other, text: "其他圆梦", counts: ["正在圆梦人数", "已完成人数"] },
  { ...other, text: "圆梦详情" },
];

export const supporters = Array.from({ length: 10 }, (_, place) => ({
  id: place,
  nickName: ["阿宁", "小鱼", "桃子", "晓雯", "木木"][place % 5],
  amount: "888元",
}));
