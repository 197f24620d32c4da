import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../api";
import { bodyMassIndex } from "./bodyMassIndex";
import { movementsOn } from "./bowels";
import { mealProgress } from "./meals/progress";
import { isInPeriod } from "./periods";
import { studyProgress } from "./study/progress";
import { drunkOn, waterTarget } from "./water";
import { isToday, weightChange, weighIns } from "./weight";
import { hasSummedUpYesterday } from "./yesterday";

export const handlers = [
  on($baseUrl.taskProgress).forMember(({ member }) => {
    const weight = weighIns(member).at(-1);
    const bmi = bodyMassIndex(weight?.weight ?? 0, member.height);
    const drunk = drunkOn(member, dayjs());
    return {
      ...mealProgress(member),
      studyInfo: studyProgress(member),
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
      drinkInfo: {
        totalAmount: drunk,
        targetAmount: waterTarget(member),
        isTodayClockIn: drunk > 0,
      },
      yesterdayFeel: { isTodayClockIn: hasSummedUpYesterday(member) },
      defecateCount: movementsOn(member, dayjs()).length,
      isMenstruation: isInPeriod(member, dayjs()),
    };
  }),
];
