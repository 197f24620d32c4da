/** What the sample pages of the course mall show. */
export const sampleCourse = {
  title: "三十天学会吃：从一日三餐开始的营养课",
  text: "看懂食物，搭好餐盘，和家人一起吃得更轻松",
  lecturer: "主讲人：林安然",
};
export const lessonTitle = "认识你的餐盘";
