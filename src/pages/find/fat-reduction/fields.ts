/** What is asked on a ruler. */
export const rulers = {
  height: { label: "身高", title: "选择身高", unit: "cm", from: 110, to: 250, start: 168 },
  currentWeight: {
    ...{ label: "当前体重", title: "选择当前体重" },
    ...{ unit: "kg", from: 40, to: 100, start: 50 },
  },
  targetWeight: {
    ...{ label: "目标体重", title: "选择目标体重" },
    ...{ unit: "kg", from: 40, to: 100, start: 50 },
  },
};

export type RulerField = keyof typeof rulers;

export const sexes = [
  { text: "我是女生", picture: "intake-girl" },
  { text: "我是男生", picture: "intake-boy" },
];
