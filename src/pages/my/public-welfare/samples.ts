export const programme = "“一餐好饭”公益计划";

const long = "别再饿肚子减肥了：节食带来的掉发、月经不调和反弹，比你想的来得更快，也更难恢复";

export const articles = [long, long, "别再饿肚子减肥了：节食带来的伤害", long].map((title) => ({
  title,
  time: "2022-01-01 10:30:25",
  reads: 1434,
  likes: 666,
}));
