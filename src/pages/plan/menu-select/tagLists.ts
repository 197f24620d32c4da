import type { CommonFoods } from "@/types/food";

export interface TagLists {
  stapleTagArr: string[];
  mealTagArr: string[];
  vegetableTagArr: string[];
}

interface Step {
  title: string;
  placeholder: string;
  listTitle: string;
  common: keyof CommonFoods;
  tags: keyof TagLists;
}

export const steps: [Step, ...Step[]] = [
  {
    title: "主食选择",
    placeholder: "请选择/填写明日吃的主食",
    listTitle: "常见主食",
    common: "stapleFood",
    tags: "stapleTagArr",
  },
  {
    title: "肉类选择",
    placeholder: "请选择/填写明日吃的肉类",
    listTitle: "常见肉类",
    common: "meat",
    tags: "mealTagArr",
  },
  {
    title: "蔬菜选择",
    placeholder: "请选择/填写明日吃的蔬菜",
    listTitle: "常见蔬菜",
    common: "vegetable",
    tags: "vegetableTagArr",
  },
];

/** Out of the lists that the opener hands over. */
export const readTags = (names = ""): string[] => names.split(",").filter(Boolean);

export const toggled = (tags: string[], name: string): string[] =>
  tags.includes(name) ? tags.filter((tag) => tag !== name) : [...tags, name];

/** What the opener is told. */
export const resultOf = (selectType: string, lists: TagLists) => ({
  selectType,
  vegetable: lists.vegetableTagArr.join(","),
  meal: lists.mealTagArr.join(","),
  stapleFood: lists.stapleTagArr.join(","),
  stapleTagArr: lists.stapleTagArr,
  mealTagArr: lists.mealTagArr,
  vegetableTagArr: lists.vegetableTagArr,
});
