/*
 * Lists the weigh-ins at which a member gained weight, together with the reasons ticked for them.
 * The changes are worked out anew from the weigh-ins on each call, while the ticks are kept per
 * member by weigh-in id. addCheckList replaces the ticks of one weigh-in, and the paged history
 * joins both, also showing weigh-ins without a gain once something is ticked for them.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { WeightRise } from "@/types/weightRise";
import { on } from "../../api";
import { pageOf } from "../../lists";
import { each } from "../../records";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { ownWeighIn, weighIns } from "../weight";

/**
 * The ids come from the position, "1" to "8", and the stored ticks refer to them. Reordering the
 * list would change what an answer means.
 */
const reasons = [
  { title: "昨天吃得偏咸", value: "盐会让身体留住水分，多喝水、清淡一两天就会回落。" },
  { title: "昨晚睡得少或睡得晚", value: "睡眠不足让人更想吃甜食，也让身体容易水肿。" },
  { title: "两三天没有排便", value: "肠道里的重量也算在体重里，多吃蔬菜、多喝水、多走动。" },
  {
    title: "昨天聚餐或加餐了",
    value: "一顿大餐带来的多半是水和食物的重量，接下来两天回到计划就好。",
  },
  { title: "喝水太少", value: "喝水少，代谢慢，身体反而更会储水。每天1500到2000毫升。" },
  { title: "昨天运动量比平时大", value: "肌肉修复时会暂时储水，三天左右就会回落。" },
  { title: "生理期前或生理期中", value: "激素变化会带来1到2公斤的水肿，生理期过后再比较。" },
  { title: "称重的时间或衣服和平时不同", value: "请每天早晨空腹、排便后、穿同样的衣服称重。" },
].map((reason, index) => ({ id: String(index + 1), ...reason }));

/** Each weigh-in with its change against the one before, kg. */
const withChange = (member: Member) =>
  weighIns(member).map((weighIn, place, all) => ({
    ...weighIn,
    change: Math.round((weighIn.weight - (all[place - 1] ?? weighIn).weight) * 10) / 10,
  }));

/** What was ticked for a weigh-in, by its id. */
const answers = each((member: Member) => {
  const ticked = new Map<string, string[]>();
  if (member.vipType !== 4) return ticked;
  const risen = withChange(member).filter(({ change }) => change > 0);
  for (const [place, { id }] of risen.entries()) {
    // The rises take turns: the first stays unanswered, the second gets "1", the third "1" and
    // "4", and then it starts over.
    if (place % 3 > 0) ticked.set(id, [1, 4, 6].slice(0, place % 3).map(String));
  }
  // A check can be made of any weigh-in, also of one that has turned out well.
  const [level, fallen] = [
    withChange(member).find(({ change }) => change === 0),
    withChange(member).findLast(({ change }) => change < 0),
  ];
  // The first weigh-in is compared with itself, so its change is 0 and it is the level one found
  // here. Either of the two may be missing.
  for (const { id } of [level, fallen].filter((row) => row !== undefined)) ticked.set(id, ["8"]);
  return ticked;
});

/** The newest first. */
const risesOf = (member: Member): WeightRise[] =>
  withChange(member)
    .filter(({ id, change }) => change > 0 || answers(member).get(id)?.length)
    .map(({ id, at, change }) => ({
      createTime: at.format("YYYY-MM-DD HH:mm:ss"),
      roseWeight: change,
      userSelfCheckCheck: reasons
        .filter((reason) => answers(member).get(id)?.includes(reason.id))
        .map(({ title, value }) => ({ selfCheckListVo: { title, value } })),
      weightId: id,
    }))
    .toReversed();

export const handlers = [
  on($baseUrl.selectSelfCheckList).forMember(() => ({
    title: "体重涨了？看看是不是这些原因",
    note: "一两天的上涨多半是水分，不是脂肪。请不要因此节食；如果连续两周上涨，请联系您的营养教练。",
    selfCheckList: reasons.map(({ id, title }) => ({ id, selfCheckList: { title } })),
  })),

  on($baseUrl.addCheckList).forMember(({ member, data }) => {
    const weighIn = ownWeighIn(member, data.weightId);
    if (!weighIn) throw refuse("没有这次称重记录");
    // Ids that match no reason are dropped, and the rest are stored in the order of the list.
    // Ticking nothing stores an empty answer, which takes a weigh-in without a gain out of the
    // history.
    const known = reasons.filter(({ id }) => data.checkIdList.includes(id));
    answers(member).set(
      weighIn.id,
      known.map(({ id }) => id),
    );
  }),

  on($baseUrl.getRisingWeightReason).forMember(({ member, data }) => {
    const { startTime, endTime } = data;
    const isWanted = ({ createTime }: WeightRise) => {
      // Days written as YYYY-MM-DD sort as text in order of date. Both limits are included, and an
      // empty one leaves that side open.
      const day = createTime?.slice(0, 10) ?? "";
      return (!startTime || day >= startTime) && (!endTime || day <= endTime);
    };
    return pageOf(risesOf(member).filter(isWanted), data.pageIndex, data.pageSize);
  }),
];
