/** What the square shows until wagers can be made. */
export const wager = {
  height: "身高160cm",
  prize: "瓜分1000元",
  sponsored: "(网友赞助500元)",
  days: 60,
  kg: 20,
  keepOff: "15天后不反弹",
  lost: 60,
  left: 60,
  today: "0.3",
  watchers: "已有1000人围观",
  likes: "888人点赞",
};

export const ended = {
  prize: "获得奖金池1500元",
  sponsored: "(网友赞助了500元)",
  photos: ["初始照片", "结束照片"],
  time: "2021-07-30  10:30:00",
  watchers: "已有100人围观",
};

export const WAITING = 0;
export const RUNNING = 1;
export const ENDED = 2;
export const navList = ["待开始", "进行中", "已结束", "我的围观"];
