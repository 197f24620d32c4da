/*
 * Offers example meals to anyone, as a searchable, paged list and one by one. The examples are
 * made once from the table of names, and a meal's kind is its row there. Likes live in the likes
 * domain, so shown adds them for each request and the stored examples stay unchanged.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { ExcellentCase } from "@/types/mealPlan";
import { on } from "../../api";
import { matching, pageOf } from "../../lists";
import { refuse } from "../../refusal";
import { isLikedBy, likeCount } from "../likes";
import { type Member, samples } from "../members";

/** Of each kind of meal: what is eaten, and how often it was liked before. */
const meals: [names: string, tip: string][] = [
  [
    "燕麦牛奶配水煮蛋,全麦三明治,玉米鸡蛋羹,红薯豆浆套餐,荞麦面片汤,牛油果鸡蛋吐司,杂粮粥配小菜,菜肉小馄饨",
    "早餐有主食、有蛋白质、有蔬菜，一上午都有精神。",
  ],
  [
    "杂粮饭配清蒸鲈鱼,西蓝花虾仁便当,番茄牛腩少油版,鸡胸肉彩椒沙拉,荞麦冷面配鸡丝,豆腐菌菇煲,青椒牛柳套餐,食堂这样打菜",
    "蔬菜占一半，主食和蛋白质各占四分之一，一眼就能看明白。",
  ],
  [
    "白灼虾配凉拌黄瓜,玉米排骨清汤,蒸茄子配鸡腿肉,番茄豆腐汤,生菜牛肉卷,清炒时蔬配蒸鱼,菌菇鸡丝汤,火锅也能清淡吃",
    "晚餐七分饱，睡前三小时吃完，第二天上称更轻松。",
  ],
  [
    "一小把坚果,无糖酸奶配蓝莓,苹果半个,小番茄一碗,水煮毛豆,黄瓜条,一杯纯牛奶,橘子一个",
    "两餐之间饿了再吃，每次不超过150千卡。",
  ],
];

interface Example extends Omit<ExcellentCase, "isFavour"> {
  /**
   * Serves to pick the kind; shown takes it out of the reply.
   */
  type: number;
}

const examples: Example[] = meals.flatMap(([names, tip], type) =>
  names.split(",").map((name, place) => {
    // Authors rotate through the samples, each kind starting one further on, and the remainder
    // keeps the index within the list.
    const author = (type + place) % samples.length;
    // Kind 1, place 2, shot 0 gives meal-example-120.png.
    const picture = (shot: number) => `/up/duvize/Image/meal-example-${type}${place}${shot}.png`;
    // Places 0, 1 and 2 get one, two and three pictures, and place 3 starts again with one. The
    // base of likes lies between 12 and 101: kind 1, place 3 gives 12 + 122 % 90 = 44.
    return {
      id: `example-${type}-${place}`,
      type,
      name,
      cover: picture(0),
      material: [0, 1, 2].slice(0, 1 + (place % 3)).map(picture),
      content: `${name}，做起来只要十五分钟。${tip}`,
      sourceId: String(1001 + author),
      sourceName: samples[author]?.nickName ?? "",
      sourceUserImagePath: `/up/duvize/Image/head-${samples[author]?.sex === 1 ? "man" : "woman"}-${author}.png`,
      favour: 12 + ((place * 37 + type * 11) % 90),
    };
  }),
);

const shown = ({ type: _, ...example }: Example, reader: Member | undefined): ExcellentCase => ({
  ...example,
  favour: example.favour + likeCount("MenuExample", example.id),
  isFavour: isLikedBy(reader, "MenuExample", example.id),
});

export const handlers = [
  on($baseUrl.getMenuExampleList).forAnyone(({ member, data }) => {
    // Without a type the first kind is listed.
    const ofKind = examples.filter(({ type }) => type === Number(data.type || 0));
    const rows = matching(ofKind, data.searchText, ({ name }) => [name]).map((example) =>
      shown(example, member),
    );
    // Sorts before the page is cut, so the order holds across pages. The rows are a fresh array,
    // so sorting in place leaves the examples alone.
    if (data.sortType === "1") rows.sort((one, other) => other.favour - one.favour);
    return pageOf(rows, data.pageIndex, data.pageSize);
  }),

  on($baseUrl.showExampleDetails).forAnyone(({ member, data }) => {
    const example = examples.find(({ id }) => id === data.excellentId);
    if (!example) throw refuse("范例不存在");
    return shown(example, member);
  }),
];
