/*
 * Builds the planned foods from compact strings and combines them into a rotation of three days'
 * menus. The foods are created once when the module loads, and menuOf hands out these same objects
 * on each call, so changing a returned food would change it wherever it appears.
 */
import type { PlannedFood } from "@/types/mealPlan";

/** A food's line, its notes, and the things that its pictures show. */
function food(line: string, notes: string, things: string): PlannedFood {
  // "主食|1拳|荞麦面1小碗，少喝汤" gives the category, the amount and the description; a missing part becomes
  // empty text. Notes are also split at "|", but pictures at spaces, so their numbers may differ.
  const [bigCategoryName = "", estimateWeight = "", desc = ""] = line.split("|");
  return {
    bigCategoryName,
    estimateWeight,
    desc,
    nutritionList: notes.split("|"),
    imagePathList: things.split(" ").map((thing) => `/up/duvize/Image/planned-food_${thing}.png`),
  };
}

const oats = food(
  "主食|1拳|无糖燕麦粥1碗，或全麦面包1片",
  "燕麦片约40克|全麦面包约35克|不加糖和炼乳",
  "steaming-bowl bread",
);
const corn = food(
  "主食|1拳|玉米半根，或红薯1小个",
  "玉米约200克|红薯约100克",
  "ear-of-corn roasted-sweet-potato",
);
const rice = food(
  "主食|1拳|杂粮饭1小碗",
  "熟重约130克|大米与杂粮各一半",
  "cooked-rice roasted-sweet-potato potato",
);
const noodles = food("主食|1拳|荞麦面1小碗，少喝汤", "熟重约150克", "spaghetti steaming-bowl");
const egg = food("肉类|1个|水煮蛋或荷包蛋1个", "鸡蛋约50克|煎蛋用油不超过3克", "egg cooking");
const fish = food("肉类|1掌|清蒸鲈鱼或白灼虾", "鱼肉约100克|虾约8只", "fish shrimp");
const chicken = food(
  "肉类|1掌|去皮鸡腿肉或瘦牛肉",
  "鸡腿肉约80克|牛里脊约75克|不吃皮和肥肉",
  "poultry-leg cut-of-meat",
);
const tofu = food("肉类|1掌|虾仁蒸豆腐", "豆腐约100克|虾仁约50克", "fried-shrimp");
const greens = food(
  "蔬菜|2拳|西蓝花、茄子和木耳，少油快炒",
  "生重约250克|绿叶菜占一半|用油不超过10克",
  "broccoli eggplant mushroom",
);
const salad = food(
  "蔬菜|1拳|黄瓜、番茄或生菜",
  "约150克|用醋汁代替沙拉酱",
  "cucumber tomato leafy-green",
);
const milk = food("奶类|1杯|纯牛奶或无糖酸奶", "约250毫升|乳糖不耐受可换豆浆", "glass-of-milk");

/** Breakfast, lunch and supper of some days, in turn. The order of the foods says nothing. */
const menus: PlannedFood[][][] = [
  [
    [egg, oats, milk, salad],
    [greens, rice, chicken],
    [fish, greens, corn],
  ],
  [
    [milk, corn, egg],
    [fish, noodles, greens, milk],
    [tofu, salad, rice],
  ],
  [
    [oats, egg, salad],
    [rice, greens, fish],
    [chicken, corn, salad, milk],
  ],
];

/**
 * Repeats after three days: day 4 gives 4 % 3 = 1, the second menu. A negative remainder matches
 * no menu and gives an empty list.
 */
export const menuOf = (day: number): PlannedFood[][] => menus[day % menus.length] ?? [];
