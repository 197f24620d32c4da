/*
 * Holds the dietitians and decides who serves a member and whom she may choose. The home tab shows
 * her own dietitian if she has one and a few to pick from otherwise. The full list is paged and
 * may be narrowed to a single person. Other domains ask here too, so the rule of who serves whom
 * stays in one place.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { Dietitian, DietitianChoice } from "@/types/dietitian";
import { on } from "../api";
import { pageOf } from "../lists";
import { shared } from "../records";
import { dietitian, type Member } from "./members";

type Coach = Dietitian & Pick<DietitianChoice, "totalUserCount" | "score" | "desc">;

/**
 * The picture's path follows from the id, so each new id needs its own file.
 */
const colleague = (
  id: string,
  name: string,
  figures: Omit<Coach, "id" | "name" | "imagePath">,
) => ({
  id,
  name,
  imagePath: `/up/duvize/Image/head-dietitian-${id}.png`,
  ...figures,
});

/**
 * One character is one given name. They are numbered from d6 on and take the family names in turn,
 * so the eighth, d13, starts again with the first family. A name put in anywhere but at the end
 * shifts the ids after it.
 */
const juniors = "宁悦安琪岚朗溪晨瑶睿薇航萌哲雪凯蕾洋婷峰";
const families = ["林", "许", "沈", "方", "郑", "苏", "何"];
const fields = [
  "产后恢复方向，擅长把减脂餐做成一家人的晚饭。",
  "青年营养师，熟悉学生和上班族的作息。",
  "专注控糖饮食，陪你看懂每一张配料表。",
  "喜欢跑步，也喜欢研究怎么吃饱再跑。",
];

export const dietitians = shared((): Coach[] => [
  {
    ...dietitian,
    doingUserCount: 36,
    totalDiffWeight: 2184.5,
    isPublishDynamic: true,
    totalUserCount: 412,
    score: 9.8,
    desc: "中国注册营养师，擅长产后和久坐人群的减脂。不饿肚子，也能慢慢瘦下来。",
  },
  colleague("d2", "陈思远", {
    doingUserCount: 28,
    totalDiffWeight: 1630,
    totalUserCount: 305,
    score: 9.6,
    desc: "运动营养方向，陪你把力量训练和三餐排进一周。",
  }),
  colleague("d3", "欧阳若兰", {
    doingUserCount: 41,
    totalDiffWeight: 3027.8,
    totalUserCount: 688,
    score: 9.9,
    desc: "十二年临床营养经验，熟悉脂肪肝、高尿酸和多囊人群的饮食调整，也喜欢研究怎么把家常菜做得低油又好吃。",
  }),
  colleague("d4", "周启明", {
    doingUserCount: 19,
    totalDiffWeight: 884.2,
    totalUserCount: 127,
    score: 9.4,
    desc: "专注外食族：点外卖、吃食堂、赶饭局，也有减脂的办法。",
  }),
  colleague("d5", "唐小棠", { doingUserCount: 3, totalUserCount: 3 }),
  ...[...juniors].map((name, place) =>
    colleague(`d${6 + place}`, `${families[place % families.length]}${name}`, {
      doingUserCount: 5 + ((place * 7) % 30),
      totalUserCount: 40 + ((place * 37) % 260),
      score: 9 + (place % 9) / 10,
      desc: fields[place % fields.length],
    }),
  ),
]);

/** Whoever serves the member, or has served her. */
export function dietitianOf({ vipType, needsDietitian, dietitianId }: Member) {
  // These members have nobody, even if an id is still noted for them.
  if (vipType === 1 || needsDietitian) return undefined;
  // An id that is missing or no longer in the list falls back to the first dietitian, so a served
  // member isn't left without one.
  return dietitians().find(({ id }) => id === dietitianId) ?? dietitians()[0];
}

/** Among whom a member may choose: one alone where only she is free. */
export const offeredTo = ({ needsDietitian, dietitianId }: Member) =>
  dietitians().filter(({ id }) => !needsDietitian || !dietitianId || id === dietitianId);

/** On the home tab, of those who have none yet. */
const SHOWN = 5;

export const handlers = [
  on($baseUrl.dietitian_infoList).forAnyone(({ member }) => {
    // Visitors without an account have no member and get the short list.
    const own = member && dietitianOf(member);
    return own
      ? { isBindDietitian: true, bindDietitian: own }
      : { isBindDietitian: false, dietitianList: dietitians().slice(0, SHOWN) };
  }),

  on($baseUrl.dieList).forMember(({ member, data }) =>
    pageOf(offeredTo(member), data.pageIndex, data.pageSize),
  ),
];
