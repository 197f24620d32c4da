import type { HealthReport } from "@/types/healthReport";

interface Figure {
  text: string;
  field: keyof HealthReport;
  unit?: string;
}

/** What stands at the left, under and at the right of the body's picture. */
export const bodyFigures: Record<"left" | "middle" | "right", Figure[]> = {
  left: [
    { text: "身体年龄", field: "bodyAge", unit: "岁" },
    { text: "去脂体重", field: "deFatBodyWeight", unit: "kg" },
    { text: "身体分数", field: "bodyScore", unit: "分" },
  ],
  middle: [{ text: "标准体重", field: "bestBodyWeight", unit: "kg" }],
  right: [
    { text: "基础代谢", field: "bmr" },
    { text: "BMI", field: "bmi" },
    { text: "标准BMI", field: "bestBMI" },
  ],
};
