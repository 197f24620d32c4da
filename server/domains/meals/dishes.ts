/*
 * Keeps a fixed list of dishes and what each member thinks of them. The text table is turned into
 * cards once, at loading; a map for each member then holds 1 or -1 by dish id, and a dish without
 * an entry has not been judged. The handlers change only these maps, never the cards.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { DishCard } from "@/types/dishes";
import { on } from "../../api";
import { each } from "../../records";
import { refuse } from "../../refusal";
import type { Member } from "../members";

/** By category: each dish with what its picture shows. */
const menu: Record<string, string> = {
  主食: "杂粮饭 cooked-rice,蒸红薯 roasted-sweet-potato,水煮玉米 ear-of-corn,全麦面包 bread,荞麦面 spaghetti,燕麦粥 steaming-bowl,蒸土豆 potato,菜肉水饺 dumpling",
  肉蛋: "清蒸鲈鱼 fish,白灼虾 shrimp,番茄炒蛋 cooking_tomato,水煮蛋 egg,卤鸡腿 poultry-leg,青椒牛肉 cut-of-meat_bell-pepper,清蒸螃蟹 crab,蒜蓉生蚝 oyster_garlic,葱爆鱿鱼 squid_onion,虾仁豆腐 fried-shrimp",
  蔬菜: "蒜蓉西蓝花 broccoli_garlic,凉拌黄瓜 cucumber,清炒生菜 leafy-green,蒸茄子 eggplant_garlic,香菇青菜 mushroom_leafy-green,番茄汤 tomato_bowl-with-spoon,胡萝卜丝 carrot,彩椒沙拉 green-salad_bell-pepper,清炒豌豆 pea-pod,洋葱木耳 onion_brown-mushroom",
  水果: "苹果 red-apple,蓝莓 blueberries,猕猴桃 kiwi-fruit,草莓 strawberry,橘子 tangerine,梨 pear,桃子 peach,牛油果 avocado",
  奶和坚果: "纯牛奶 glass-of-milk,奶酪 cheese-wedge,花生 peanuts,栗子 chestnut",
};

/**
 * Ids come from position: the first dish of the second category is "dish-1-0". Putting a dish in
 * the middle shifts the ids after it in that category, so new ones belong at the end.
 */
const dishes: DishCard[] = Object.entries(menu).flatMap(([bigCategoryName, list], category) =>
  list.split(",").map((dish, place) => {
    // The space parts the name from its picture, so neither may contain one, nor a comma.
    const [name = "", things = ""] = dish.split(" ");
    return {
      id: `dish-${category}-${place}`,
      bigCategoryName,
      name,
      imagePath: `/up/duvize/Image/plate_${things}.png`,
      first: place === 0,
    };
  }),
);

/** By the dish's id: 1 liked, -1 not. */
const judgements = each(({ vipType }: Member) => {
  // A member of type 4 starts with nine judged dishes: the eight of the first category and one of
  // the second.
  const known = vipType === 4 ? dishes.slice(0, 9) : [];
  // Places 3 and 7 are disliked, which makes seven liked and two not.
  return new Map(known.map(({ id }, place) => [id, place % 4 === 3 ? -1 : 1]));
});

/**
 * Goes through the dishes, not the map, so the result keeps the menu's order whatever was judged
 * first.
 */
const judged = (member: Member, as: number) =>
  dishes.filter(({ id }) => judgements(member).get(id) === as);

export const handlers = [
  on($baseUrl.showAllFoods).forMember(({ member }) => ({
    allList: dishes,
    noSelectedList: dishes.filter(({ id }) => !judgements(member).has(id)),
  })),

  on($baseUrl.saveSingleLoveFood).forMember(({ member, data }) => {
    if (!dishes.some(({ id }) => id === data.dishId)) throw refuse("菜品不存在");
    // Any status other than 1 is stored as a dislike.
    judgements(member).set(data.dishId, data.likeStatus === 1 ? 1 : -1);
  }),

  on($baseUrl.getLoveFoodSummary).forMember(({ member }) => ({
    likeCount: judged(member, 1).length,
    dislikeCount: judged(member, -1).length,
    tips: "小提示：营养教练会按你爱吃的菜来安排餐单，不爱吃的也可以偶尔尝一尝哦~",
  })),

  on($baseUrl.getLoveFoodList).forMember(({ member }) => {
    const liked = judged(member, 1);
    // An empty result is sent as null, not as an empty list.
    return liked.length > 0 ? liked : null;
  }),

  on($baseUrl.deleteLikeFood).forMember(({ member, data }) => {
    judgements(member).delete(data.id);
  }),

  on($baseUrl.resetFoodLog).forMember(({ member }) => judgements(member).clear()),
];
