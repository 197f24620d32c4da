/** The sample scheme, until schemes are made of what a prospect has answered. */
export const bmi = 25.8;

/** From there on a BMI is too high. */
const HIGH = 24;
const NORMAL = 18.5;

export const isTooHigh = (value: number) => value > HIGH;

/** What a card says of the diseases that threaten at a BMI. */
export function dangerAt(value: number): "none" | "average" | "untold" | "high" {
  if (value > HIGH) return "high";
  if (value === HIGH) return "untold";
  return value > NORMAL ? "average" : "none";
}

export const shape = {
  state: "肥胖",
  standardWeight: "45kg",
  ring: 0.8,
  danger: 70,
  diseases:
    "如：高血压、高血脂、糖尿病、痛风、脂肪肝、睡眠呼吸暂停综合症、多囊卵巢综合征、性功能障碍等。",
  advice: "您的体重处于正常状态，建议进行膳食饮食，均衡营养，可适当锻炼，继续保持到标准体重噢~",
};

export const weightLine = {
  labels: ["7", "14", "21", "28", "35", "42", "49", "56", "63", "72"],
  values: [90, 87.5, 85, 82.5, 80, 77.5, 75, 72.5, 65, 52],
};

export const nutrients = [
  { name: "蛋白质", value: 75, colour: "var(--series-1)" },
  { name: "碳水化合物", value: 135, colour: "var(--series-3)" },
  { name: "脂肪", value: 40, colour: "var(--series-4)" },
];

export const plans = ["保守型方案", "标准型方案", "激进型方案"];

export const repeated = (text: string, times: number) => Array.from({ length: times }, () => text);
