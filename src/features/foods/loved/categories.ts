export interface FoodCategory {
  title: string;
  colour: string;
  /** Behind its title. */
  ground: string;
  items: string[];
}

const staple = { title: "主食", colour: "#8750d1", ground: "#e8ddf3" };

export const categories: FoodCategory[] = [
  {
    ...staple,
    items: ["玉米", "红薯", "米饭", "小米粥", "燕麦粥", "麦片", "素水饺", "肉水饺", "馒头", "面条"],
  },
  {
    title: "蛋白质",
    colour: "#f47a21",
    ground: "#fae7e0",
    items: [
      "鸡肉",
      "鸡蛋",
      "猪肉(肥瘦)",
      "鱼肉",
      "猪肉(瘦)",
      "牛肉(肥瘦)",
      "牛肉(瘦)",
      "基围虾",
      "羊肉(肥瘦)",
      "羊肉(瘦)",
    ],
  },
  {
    title: "蔬菜",
    colour: "#4fd1cf",
    ground: "#d5f7f5",
    items: ["豆角", "番茄", "大白菜", "菜花", "番茄炒西红柿", "白萝卜", "胡萝卜", "西兰花", "黄瓜"],
  },
  {
    title: "水果",
    colour: "#55d86b",
    ground: "#eefbf0",
    items: [
      "苹果",
      "葡萄",
      "猕猴桃",
      "西瓜",
      "火龙果",
      "芒果",
      "香蕉",
      "梨",
      "橘子",
      "哈密瓜",
      "橙",
      "水蜜桃",
    ],
  },
];

/** What the page of chosen foods shows, by category. */
export const chosenFoods: string[][] = [
  [],
  ["鸡蛋", "猪肉(肥瘦)", "牛肉(肥瘦)"],
  ["番茄", "大白菜", "菜花", "白萝卜"],
  ["西瓜", "火龙果", "香蕉"],
];

export const addedCategory: FoodCategory = {
  ...staple,
  items: ["米饭", "红薯", "小米粥", "燕麦粥", "馒头"],
};
