import type { GramField, MilligramField, Nutrients } from "@/types/food";

export type Nutrient =
  | { name: string; unit: "g"; field: GramField }
  | { name: string; unit: "mg"; field: MilligramField }
  | { name: string; unit: "大卡"; field: "heat" };

/** All that is known of a food, in the order in which it is listed. */
export const nutrients: Nutrient[] = [
  { name: "水分", unit: "g", field: "waterRange" },
  { name: "热量", unit: "大卡", field: "heat" },
  { name: "蛋白质", unit: "g", field: "protein" },
  { name: "脂肪", unit: "g", field: "fat" },
  { name: "碳水化物", unit: "g", field: "carbohydrate" },
  { name: "膳食纤维", unit: "g", field: "dietaryFiber" },
  { name: "胆固醇", unit: "mg", field: "cholesterol" },
  { name: "钙", unit: "mg", field: "calcium" },
  { name: "磷", unit: "mg", field: "phosphorus" },
  { name: "钾", unit: "mg", field: "potassium" },
  { name: "钠", unit: "mg", field: "sodium" },
  { name: "镁", unit: "mg", field: "magnesium" },
  { name: "铁", unit: "mg", field: "iron" },
  { name: "锌", unit: "mg", field: "zinc" },
  { name: "硒", unit: "mg", field: "selenium" },
  { name: "铜", unit: "mg", field: "copper" },
  { name: "锰", unit: "mg", field: "manganese" },
  { name: "维生素A/视黄醇当量", unit: "mg", field: "vitaminA" },
  { name: "胡萝卜素", unit: "mg", field: "carrotElement" },
  { name: "维生素E", unit: "mg", field: "vitaminE" },
  { name: "维生素D", unit: "mg", field: "vitaminD" },
  { name: "烟酸", unit: "mg", field: "niacin" },
  { name: "维生素B1/硫胺素", unit: "mg", field: "vitaminB1" },
  { name: "维生素B2/核黄素", unit: "mg", field: "vitaminB2" },
  { name: "维生素C", unit: "mg", field: "vitaminC" },
  { name: "叶酸", unit: "mg", field: "folicAcid" },
];

/** Grams out of the stored thousandths, without the noise of the division. */
export const gramsOf = (stored: number | null | undefined): number =>
  Number(((stored ?? 0) / 1000).toPrecision(12));

/** In the nutrient's unit; 0 when no value is known. */
export const amountOf = (food: Nutrients, { field, unit }: Nutrient): number =>
  unit === "g" ? gramsOf(food[field]) : (food[field] ?? 0);

export const amountText = (food: Nutrients, nutrient: Nutrient): string =>
  `${amountOf(food, nutrient) || "-"}${nutrient.unit}`;
