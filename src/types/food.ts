/** Stored in thousandths of a gram. */
export type GramField = "waterRange" | "protein" | "fat" | "carbohydrate" | "dietaryFiber";

/** Stored in milligrams. */
export type MilligramField =
  | "cholesterol"
  | "calcium"
  | "phosphorus"
  | "potassium"
  | "sodium"
  | "magnesium"
  | "iron"
  | "zinc"
  | "selenium"
  | "copper"
  | "manganese"
  | "vitaminA"
  | "carrotElement"
  | "vitaminE"
  | "vitaminD"
  | "niacin"
  | "vitaminB1"
  | "vitaminB2"
  | "vitaminC"
  | "folicAcid";

export type NutrientField = "heat" | GramField | MilligramField;

/** What 100 g of a food's edible part hold. Null and 0 both mean that no value is known. */
export type Nutrients = { [Field in NutrientField]?: number | null };

/** What a food means to people with a certain aim. */
export interface FoodTag {
  labelName: string;
  explain: string;
}

/** `heat` is in kcal. */
export interface FoodRecord extends Nutrients {
  id: string;
  name: string;
  imagePath: string | null;
  categoryName: string | null;
  /** 0 green, 1 yellow, 2 red. */
  trafficLight: number | null;
  heedGroupList: FoodTag[] | null;
  /** How many per cent of its category have more energy. */
  lowerHeatToOthers: number | null;
  bloodGlucoseGI: number | null;
  bloodGlucoseGL: number | null;
}

export interface ComparedFoods {
  food1: FoodRecord | null;
  food2: FoodRecord | null;
}

/** Names of what people often eat. */
export interface CommonFoods {
  stapleFood: string[];
  meat: string[];
  vegetable: string[];
}
