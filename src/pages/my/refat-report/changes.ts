import type { MeasureChanges } from "@/types/dietReport";

const measures: [title: string, field: keyof MeasureChanges, unit: string][] = [
  ["体重", "weightContrast", "kg"],
  ["体脂率", "bfrContrast", "%"],
  ["腰围", "waistCircumference", "cm"],
  ["腹围", "diffAbdomen", "cm"],
  ["臀围", "hipCircumference", "cm"],
  ["大腿围", "thighCircumference", "cm"],
  ["手臂围", "armCircumference", "cm"],
];

/** A report's rows: how far each measure went, and which way. */
export const changesOf = (report: MeasureChanges) =>
  measures.map(([title, field, unit]) => {
    const change = Number(report[field]) || 0;
    const way = change < 0 ? "down" : change > 0 ? "up" : undefined;
    return { title, text: `${Math.abs(change)}${unit}`, way };
  });
