/** What an entrant's score sheet shows until there are contests. */
export const scores = [
  {
    icon: "percentage.png",
    title: "减重百分比",
    figures: ["减重排名", "百分比(%)", "减重(kg)"],
  },
  { icon: "weight-icon1.png", title: "上称打卡", figures: ["上称排名", "打卡次数(次)"] },
  { icon: "menu.png", title: "餐单打卡", figures: ["餐单排名", "打卡次数(次)"] },
];

export const totals = ["竞赛总排名", "竞赛总得分"];
