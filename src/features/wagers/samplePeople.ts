const names = ["阿宁", "小鱼", "桃子", "晓雯", "木木", "安安", "小米", "圆圆", "豆豆", "青青"];

/** Who takes part in the sample wagers. */
export const samplePeople = names;
