/*
 * Turns a compact text table into the list of foods with their nutrients. Each line is split at
 * its bars, and `groups` then gives each number its field and its scale by position alone. The
 * order of the numbers in `table` and of the fields in `groups` therefore has to change together.
 * This runs once, when the module loads.
 */
import type { NutrientField, Nutrients } from "@/types/food";

export interface FoodSeed {
  /**
   * Must not contain a space, since spaces separate the parts of a line; hence "牛肉(瘦)" is written
   * without one.
   */
  name: string;
  /** What its picture shows. */
  thing: string;
  /**
   * The key of `table` under which the line stands.
   */
  category: string;
  /** 0 green, 1 yellow, 2 red. */
  light: number;
  /** Glycaemic index; 0 when nobody has measured it. */
  glucose: number;
  /**
   * Energy is stored as written. Grams are multiplied by 1000 and micrograms divided by 1000, so
   * all the other values end up in milligrams.
   */
  nutrients: Nutrients;
}

/** Each group of numbers, in the order of a line, with what the server stores of one. */
const groups: [stored: number, fields: NutrientField[]][] = [
  [1, ["heat"]],
  [1000, ["waterRange", "protein", "fat", "carbohydrate", "dietaryFiber"]],
  [1, ["cholesterol", "calcium", "phosphorus", "potassium", "sodium", "magnesium"]],
  [1, ["iron", "zinc", "copper", "manganese"]],
  [1, ["vitaminE", "niacin", "vitaminB1", "vitaminB2", "vitaminC"]],
  [1 / 1000, ["selenium", "vitaminA", "carrotElement", "vitaminD", "folicAcid"]],
];

/** By category: name, picture, light, glycaemic index, then energy, grams, milligrams and micrograms. */
const table: Record<string, string> = {
  主食: `
    米饭 cooked-rice 0 83 | 116 | 70.9 2.6 0.3 25.9 0.3 | 0 7 62 30 2.5 15 | 1.3 0.92 0.06 0.58 | 0 1.9 0.02 0.03 0 | 0.4 0 0 0 3.8
    全麦面包 bread 0 74 | 246 | 38 9.4 3.4 45.2 6 | 0 72 212 248 452 76 | 2.6 1.77 0.28 1.6 | 0.8 4.4 0.28 0.17 0 | 28 0 0 0 42
    燕麦片 bowl-with-spoon 0 55 | 377 | 9.2 15 6.7 66.9 5.3 | 0 186 291 214 3.7 177 | 7 2.59 0.45 3.36 | 3.07 1.2 0.3 0.13 0 | 4.31 0 0 0 30
    玉米 ear-of-corn 0 55 | 112 | 71.3 4 1.2 22.8 2.9 | 0 0 117 238 1.1 32 | 1.1 0.9 0.09 0.22 | 0.46 1.8 0.16 0.11 16 | 1.63 0 0 0 42
    红薯 roasted-sweet-potato 0 54 | 102 | 73.4 1.1 0.2 24.7 1.6 | 0 23 39 130 28.5 12 | 0.5 0.15 0.18 0.11 | 0.28 0.6 0.04 0.04 26 | 0.48 125 750 0 49
    土豆 potato 0 62 | 77 | 79.8 2 0.2 17.2 0.7 | 0 8 40 342 2.7 23 | 0.8 0.37 0.12 0.14 | 0.34 1.1 0.08 0.04 27 | 0.78 5 30 0 16`,
  肉蛋水产: `
    鸡蛋 egg 0 0 | 144 | 74.1 13.3 8.8 2.8 0 | 585 56 130 154 131.5 10 | 2 1.1 0.15 0.04 | 1.84 0.2 0.11 0.27 0 | 14.34 234 0 2 113
    鸡胸肉 poultry-leg 0 0 | 133 | 72 19.4 5 2.5 0 | 82 3 214 338 34.4 28 | 0.6 0.51 0.06 0.01 | 0.22 10.8 0.07 0.13 0 | 10.5 16 0 0 4
    牛肉(瘦) cut-of-meat 0 0 | 106 | 75.2 20.2 2.3 1.2 0 | 58 9 172 284 53.6 21 | 2.8 3.71 0.16 0.04 | 0.35 6.3 0.07 0.13 0 | 10.55 6 0 0 6
    猪肉(肥瘦) bacon 2 0 | 395 | 46.8 13.2 37 2.4 0 | 80 6 162 204 59.4 16 | 1.6 2.06 0.06 0.03 | 0.35 3.5 0.22 0.16 0 | 11.97 18 0 0 1
    鲈鱼 fish 0 0 | 105 | 76.5 18.6 3.4 0 0 | 86 138 242 205 144.1 37 | 2 2.83 0.05 0.04 | 0.75 3.1 0.03 0.17 0 | 33.06 19 0 5.7 7
    基围虾 shrimp 0 0 | 101 | 75.2 18.2 1.4 3.9 0 | 181 83 139 250 172 45 | 2 1.18 0.5 0.05 | 1.69 2.9 0.02 0.07 0 | 39.7 0 0 0 24`,
  蔬菜: `
    西兰花 broccoli 0 0 | 36 | 90.3 4.1 0.6 4.3 1.6 | 0 67 72 17 18.8 17 | 1 0.78 0.03 0.24 | 0.91 0.9 0.09 0.13 51 | 0.7 1202 7210 0 120
    番茄 tomato 0 15 | 20 | 94.4 0.9 0.2 4 0.5 | 0 10 23 163 5 9 | 0.4 0.13 0.06 0.08 | 0.57 0.6 0.03 0.03 19 | 0.15 92 550 0 5.6
    黄瓜 cucumber 0 15 | 16 | 95.8 0.8 0.2 2.9 0.5 | 0 24 24 102 4.9 15 | 0.5 0.18 0.05 0.06 | 0.49 0.2 0.02 0.03 9 | 0.38 15 90 0 29
    胡萝卜 carrot 0 71 | 39 | 89.2 1 0.2 8.8 1.1 | 0 32 27 190 71.4 14 | 1 0.23 0.08 0.24 | 0.41 0.6 0.04 0.03 13 | 0.63 688 4130 0 5`,
  水果: `
    苹果 red-apple 0 36 | 53 | 85.9 0.2 0.2 13.5 1.2 | 0 4 12 119 1.6 4 | 0.6 0.19 0.06 0.03 | 2.12 0.2 0.06 0.02 4 | 0.12 3 20 0 6.3
    香蕉 banana 0 52 | 93 | 75.8 1.4 0.2 22 1.2 | 0 7 28 256 0.8 43 | 0.4 0.18 0.14 0.65 | 0.24 0.7 0.02 0.04 8 | 0.87 10 60 0 20.2
    西瓜 watermelon 0 72 | 26 | 93.3 0.6 0.1 5.8 0.3 | 0 8 9 87 3.2 8 | 0.3 0.1 0.05 0.05 | 0.1 0.2 0.02 0.03 6 | 0.17 75 450 0 4
    猕猴桃 kiwi-fruit 0 52 | 61 | 83.4 0.8 0.6 14.5 2.6 | 0 27 26 144 10 12 | 1.2 0.57 1.87 0.73 | 2.43 0.3 0.05 0.02 62 | 0.28 22 130 0 36`,
  奶豆坚果: `
    牛奶 glass-of-milk 0 27.6 | 54 | 89.8 3 3.2 3.4 0 | 15 104 73 109 37.2 11 | 0.3 0.42 0.02 0.03 | 0.21 0.1 0.03 0.14 1 | 1.94 24 0 1 5
    大豆 beans 0 18 | 390 | 10.2 35 16 34.2 15.5 | 0 191 465 1503 2.2 199 | 8.2 3.34 1.35 2.26 | 18.9 2.1 0.41 0.2 0 | 6.16 37 220 0 181
    花生 peanuts 1 14 | 574 | 6.9 24.8 44.3 21.7 5.5 | 0 39 324 587 3.6 178 | 2.1 2.5 0.95 1.25 | 18.09 17.9 0.72 0.13 2 | 3.94 5 30 0 107`,
  零食饮料: `
    冰淇淋 ice-cream 1 51 | 127 | 74.4 2.4 5.3 17.3 0 | 20 126 67 125 54.2 12 | 0.5 0.37 0.02 0.05 | 0.24 0.2 0.01 0.03 0 | 1.73 48 0 0 5
    炸薯条 french-fries 2 75 | 312 | 38.6 3.4 14.7 41.4 3.8 | 0 18 125 579 210 35 | 0.8 0.5 0.13 0.2 | 1.67 3 0.17 0.04 5 | 0.4 0 0 0 30
    巧克力 chocolate-bar 2 49 | 589 | 1 4.3 40.1 53.4 1.5 | 0 111 114 254 111.8 56 | 1.7 1.02 0.23 0.61 | 1.62 1.4 0.06 0.08 0 | 1.2 0 0 0 12
    无糖茶 teacup-without-handle 0 0 | 0 | 99.8 0 0 0 0 | 0 2 1 8 3 1 | 0 0 0 0.2 | 0 0 0 0 0 | 0 0 0 0 0`,
};

/**
 * Expects four leading parts and six groups of numbers, with exactly one space between neighbours.
 * A double space would produce an empty string, which `Number` reads as 0, and would push the rest
 * of that group one field along.
 */
function readLine(category: string, line: string): FoodSeed {
  // The first group describes the food; the rest line up with `groups` by index, so `numbers[0]`
  // holds the energy.
  const [about = "", ...numbers] = line.split("|").map((group) => group.trim().split(" "));
  // `light` and `glucose` are still text here and are converted on return. They have no default,
  // so a line that lacks them gets NaN.
  const [name = "", thing = "", light, glucose] = about;
  const nutrients: Nutrients = {};
  groups.forEach(([stored, fields], group) => {
    fields.forEach((field, place) => {
      // For rice, 70.9 g of water becomes 70900 and 0.4 micrograms of selenium become 0.0004.
      // Rounding to six significant digits removes the tails that binary multiplication can leave,
      // and the outer `Number` turns the text back into a number. A number missing from the line
      // ends up as NaN, not 0.
      nutrients[field] = Number((Number(numbers[group]?.[place]) * stored).toPrecision(6));
    });
  });
  return { name, thing, category, light: Number(light), glucose: Number(glucose), nutrients };
}

/**
 * Trimming the block removes its opening line break, which would otherwise yield a nameless food.
 * The result follows the order of the categories and their lines. The ids in `foods.ts` are
 * counted from that order, so inserting a line renumbers the foods after it, while appending to
 * the last category leaves the others alone.
 */
export const foodSeeds = Object.entries(table).flatMap(([category, lines]) =>
  lines
    .trim()
    .split("\n")
    .map((line) => readLine(category, line.trim())),
);
