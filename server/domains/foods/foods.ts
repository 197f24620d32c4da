/*
 * Serves food details, comparisons of two foods and a fixed list of common names. The records are
 * computed once, when the module loads, from the seeds plus one food without values, and are then
 * looked up by id.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { FoodRecord } from "@/types/food";
import { on } from "../../api";
import { refuse } from "../../refusal";
import { foodSeeds, type FoodSeed } from "./foodSeeds";
import { tagsOf } from "./foodTags";

const energyOf = ({ nutrients }: FoodSeed) => nutrients.heat ?? 0;

/**
 * `lowerHeatToOthers` is the percentage of the other foods in the category with more energy. For
 * the apple, 2 of 3 other fruits have more, which gives 67. A category needs at least two foods,
 * or this divides 0 by 0.
 */
function recordOf(seed: FoodSeed, place: number): FoodRecord {
  const { name, thing, category, light, glucose, nutrients } = seed;
  const others = foodSeeds.filter((other) => other.category === category && other !== seed);
  const richer = others.filter((other) => energyOf(other) > energyOf(seed));
  // Carbohydrate is in milligrams, so the divisor joins 1000 for grams and 100 for the index. The
  // apple gives 36 * 13500 / 100000 = 4.86, shown as 4.9.
  const load = (glucose * (nutrients.carbohydrate ?? 0)) / 100_000;
  return {
    ...nutrients,
    id: `food-${place + 1}`,
    name,
    imagePath: `/up/duvize/Image/planned-food_${thing}.png`,
    categoryName: category,
    trafficLight: light,
    heedGroupList: tagsOf(nutrients),
    lowerHeatToOthers: Math.round((100 * richer.length) / others.length),
    bloodGlucoseGI: glucose,
    bloodGlucoseGL: Number(load.toFixed(1)),
  };
}

/** Its values haven't been entered yet. */
const unmeasured: FoodRecord = {
  id: "food-new",
  name: "杂粮小包子",
  imagePath: null,
  categoryName: null,
  trafficLight: null,
  heedGroupList: null,
  lowerHeatToOthers: null,
  bloodGlucoseGI: null,
  bloodGlucoseGL: null,
};

const foods = [...foodSeeds.map(recordOf), unmeasured];
/**
 * Gives undefined for an unknown id: the details handler refuses it, the comparison answers null
 * for that side.
 */
const find = (wanted: string) => foods.find(({ id }) => id === wanted);

export const handlers = [
  on($baseUrl.food_details).forMember(({ data }) => {
    const food = find(data.id);
    if (!food) throw refuse("食物不存在");
    return food;
  }),

  on($baseUrl.food_compare).forMember(({ data }) => ({
    food1: find(data.id1) ?? null,
    food2: find(data.id2) ?? null,
  })),

  on($baseUrl.showAllCommonFood).forMember(() => ({
    stapleFood: ["米饭", "杂粮饭", "馒头", "全麦面包", "面条", "水饺", "玉米", "红薯", "燕麦粥"],
    meat: ["鸡蛋", "鸡胸肉", "牛肉", "瘦猪肉", "鲈鱼", "基围虾", "羊肉", "鸭肉", "豆腐"],
    vegetable: ["西兰花", "大白菜", "菠菜", "生菜", "番茄", "黄瓜", "胡萝卜", "茄子", "香菇"],
  })),
];
