import dayjs, { type Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { TaskProgress } from "@/types/taskProgress";
import { on } from "../api";
import { each } from "../records";
import { refuse } from "../refusal";
import { bodyMassIndex } from "./bodyMassIndex";
import type { Member } from "./members";
import { isToday, weightChange, weighIns } from "./weight";

const drinks = each((member: Member): { at: Dayjs; amount: number }[] =>
  member.vipType === 4 ? [{ at: dayjs(), amount: 300 }] : [],
);

/** Records whose own pages are still to come. */
const others = each((member: Member): Omit<TaskProgress, "weightInfo" | "drinkInfo"> => {
  const isServed = member.vipType === 4;
  return {
    menuInfo: {
      breakfastClockStatus: isServed ? 2 : 0,
      lunchClockStatus: isServed ? 1 : 0,
      supperClockStatus: 0,
    },
    studyInfo: {
      isTodayClockIn: false,
      studyNumber: isServed ? 23 : 0,
      levelNumber: 95,
      message: "每天五分钟，学会吃得聪明",
    },
    yesterdayFeel: { isTodayClockIn: isServed },
    tomorrowPlan: { isTodayClockIn: false },
    defecateCount: isServed ? 1 : 0,
    eatMoreCount: 0,
    isMenstruation: false,
  };
});

export const handlers = [
  on($baseUrl.drink).forMember(({ member, data }) => {
    const amount = Number(data.drinkAmount);
    if (!(amount > 0 && amount <= 5000)) throw refuse("喝水量不正确");
    drinks(member).push({ at: dayjs(), amount });
  }),

  on($baseUrl.taskProgress).forMember(({ member }) => {
    const weight = weighIns(member).at(-1);
    const bmi = bodyMassIndex(weight?.weight ?? 0, member.height);
    const drunk = drinks(member)
      .filter(isToday)
      .reduce((sum, { amount }) => sum + amount, 0);
    return {
      ...others(member),
      weightInfo: {
        weight: weight?.weight ?? 0,
        totalDiffWeight: weightChange(member),
        bmi: bmi.value,
        bmiStatusStr: bmi.label,
        bmiBGColor: bmi.background,
        bmiTitleColor: bmi.title,
        hasWeight: weight !== undefined,
        isTodayClockIn: weight !== undefined && isToday(weight),
      },
      drinkInfo: { totalAmount: drunk, targetAmount: 2000, isTodayClockIn: drunk > 0 },
    };
  }),
];
