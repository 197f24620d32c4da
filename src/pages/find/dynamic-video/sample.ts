/** What the demonstration shows. */
export const sample = {
  author: "@早睡早起的阿禾",
  place: "滨江公园",
  title: "下班后的三十分钟",
  text: "每天下班后绕着江边走三十分钟，不追求速度，只求每天都去。第一周最难，第二周开始期待，第三周家里人也跟着一起走。晚饭吃七分饱，走完回家喝一杯温水，睡得比以前踏实多了。",
  commenter: "小满",
  comment: "看完就想出门走一走，明天开始打卡！",
  reply: "一起加油，坚持最重要。",
};
