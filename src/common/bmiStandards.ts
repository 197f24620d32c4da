/** The classes of the body mass index, from underweight to severe obesity. */
export const bmiClasses = ["偏瘦", "正常", "超重", "肥胖", "严重肥胖"];

/** Their colours, in the same order. */
export const bmiLooks = [
  { color: "#0097FF", background: "#D4EDFF" },
  { color: "#00C179", background: "#E2FFF4" },
  { color: "#B25E00", background: "#FFF2CE" }, // a yellow can't be read on it
  { color: "#FF2F2F", background: "#FFCCCC" },
  { color: "#FF2F2F", background: "#FFCCCC" },
];

/** Where the classes after the first begin. */
export const bmiStandards = [
  { name: "中国标准", bounds: [18.5, 24, 28, 30] },
  { name: "亚洲标准", bounds: [18.5, 23, 25, 30] },
  { name: "国际标准", bounds: [18.5, 23, 25, 30] },
];

/** The place of a BMI among the classes of a standard. */
export const bmiClassOf = (bmi: number, standard = 0): number =>
  bmiStandards[standard]?.bounds.filter((bound) => bmi >= bound).length ?? 0;
