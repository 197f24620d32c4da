import dayjs, { type Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import { bmiClassOf } from "@/common/bmiStandards";
import type { BmiHistoryEntry } from "@/types/bmi";
import { on } from "../../api";
import { pageOf } from "../../lists";
import { refuse } from "../../refusal";
import type { Member } from "../members";
import { relationOf } from "../shares";
import { type Calculation, find, madeBy, proposalsOf, shareRecord } from "./records";
import { bmiResult } from "./result";

const timeText = (at: Dayjs) => at.format("YYYY-MM-DD HH:mm:ss");

const planNames = {
  conservation: "保守型方案",
  standard: "标准型方案",
  radicalization: "激进型方案",
};

const dangers = [
  ["低", "其他疾病的危险性增加"],
  ["平均水平", "请继续保持"],
  ["增加", "高血压、血脂异常的危险性上升"],
  ["中度增加", "糖尿病、脂肪肝的危险性上升"],
  ["严重增加", "心脑血管疾病的危险性明显上升"],
];

function planIn(calculation: Calculation) {
  const { reduceFatPlanOfStandard, reduceFatPlanOfDelicate } = proposalsOf(calculation);
  const sets = [reduceFatPlanOfStandard, reduceFatPlanOfDelicate];
  return sets
    .flatMap((set) => set?.reduceFatList ?? [])
    .find(({ id }) => id === calculation.taken?.planId);
}

function entryOf(calculation: Calculation, maker: Member): BmiHistoryEntry {
  const { id, at, taken, sex, height, weight, age, note } = calculation;
  const result = bmiResult(calculation);
  const isSlim = taken
    ? taken.setId.endsWith("-1")
    : result.isOverDelicate && !result.isOverStandard;
  const [riskName = "", riskContent] = dangers[bmiClassOf(result.bmi)] ?? [];
  const plan = planIn(calculation);
  shareRecord("Professional", id, maker);
  return {
    ...{ id, sex, height, weight, age, note, riskName, riskContent },
    createTime: timeText(at),
    targetWeightType: isSlim ? "精致身材" : taken ? "最佳标准" : "",
    reduceWeight: (isSlim ? result.toDelicateWeight : result.toStandardWeight) / 2,
    normalWeightRange: result.normalWeightRange,
    ...{ bmi: result.bmi, bodyState: result.bodyState, stateName: result.bodyState },
    isReceive: taken !== undefined,
    reduceFatPlanLogType: plan ? planNames[plan.type] : null,
    receiveTime: taken ? timeText(taken.at) : null,
    rmdId: relationOf(maker, id, "Professional").id,
  };
}

export const handlers = [
  on($baseUrl.getBMIRecord).forMember(({ member, data }) => {
    if (!member.isStaff) throw refuse("仅限销售顾问使用");
    const isAsked = ({ at }: Calculation) => {
      const day = at.format("YYYY-MM-DD");
      return day >= (data.startTime || day) && day <= (data.endTime || day);
    };
    const page = pageOf(madeBy(member).filter(isAsked), data.pageIndex, data.pageSize);
    return { ...page, list: page.list.map((made) => entryOf(made, member)) };
  }),

  on($baseUrl.deleteBmiRecord).forMember(({ member, data }) => {
    const own = madeBy(member).find(({ id }) => id === data.id);
    if (!own) throw refuse("该记录不存在");
    own.isDeleted = true;
  }),

  on($baseUrl.receiveReduceFatProgramme).forMember(({ member, data }) => {
    if (member.isStaff) throw refuse("销售顾问不能领取方案");
    const record = find("Professional", data.recordId, member);
    if (record.taken) throw refuse("该方案已被领取");
    const { reduceFatPlanOfStandard, reduceFatPlanOfDelicate } = proposalsOf(record);
    const set = [reduceFatPlanOfStandard, reduceFatPlanOfDelicate].find(
      (proposed) => proposed?.id === data.planId,
    );
    const plan = set?.reduceFatList?.find(({ type }) => type === data.type);
    if (!set || !plan) throw refuse("该方案不存在");
    record.taken = { by: member, setId: set.id, planId: plan.id, at: dayjs() };
  }),
];
