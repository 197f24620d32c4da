import type { DefecateType } from "@/types/defecate";
import type { Movement, Sport, YesterdayFeel, YesterdayFeelRecord } from "@/types/yesterdayFeel";

/** The day before, as the form holds it. Amounts in ml, times as "HH:mm". */
export interface Summary {
  defecateBarList: DefecateType[];
  defecateList: Movement[];
  drinkNum: number;
  targetDrinkNum: number;
  motionBarList: Sport[];
  /** Minutes. */
  motionTime: number;
  /** 0 as long as none is chosen. */
  sleepStar: number;
  sleepTime: string;
  wakeTime: string;
  /** The waking hours on offer begin here. */
  minWakeTime: string;
  /** 0 as long as none is chosen. */
  emotionStar: number;
  emotionText: string;
}

const NO_MOVEMENT = "无排便";
const USUAL_BEDTIME = "22:00";

export const stepList = [
  { name: "昨日排便", isRequired: true },
  { name: "昨日饮水", isRequired: true },
  { name: "昨日运动", isRequired: false },
  { name: "昨日睡眠", isRequired: true },
  { name: "昨日情绪", isRequired: true },
];

export const sleepNames = ["失眠", "浅睡", "睡得香"];
export const moodNames = ["糟糕", "一般", "愉快"];

/** The form as it opens, with what the server knows of the day. */
export function summaryOf(known: YesterdayFeel): Summary {
  const sleepTime = known.sleepDate ?? USUAL_BEDTIME;
  return {
    defecateBarList: known.defecateType ?? [],
    defecateList: known.defecateLog ?? [],
    drinkNum: known.drinkTotalAmount ?? 0,
    targetDrinkNum: known.drinkTargetAmount ?? 2500,
    motionBarList: (known.motion ?? []).map((sport, place) => ({
      ...sport,
      isChoose: sport.isChoose || place === 0,
    })),
    motionTime: known.sportTime ?? 0,
    sleepStar: known.sleepQuality ?? 1,
    sleepTime,
    wakeTime: known.wakeDate ?? "06:00",
    minWakeTime: sleepTime === USUAL_BEDTIME ? "00:00" : sleepTime,
    emotionStar: known.emotionFraction ?? 1,
    emotionText: "",
  };
}

/** Whether a step is filled in, so that the next one may come. */
export function isStepDone(step: number, summary: Summary): boolean {
  const rules = [
    summary.defecateList.length > 0,
    summary.drinkNum !== 0,
    summary.motionBarList.some(({ isChoose }) => isChoose),
    summary.sleepStar !== 0,
    summary.emotionStar !== 0,
  ];
  return rules[step] ?? false;
}

export const hadNoMovement = ({ defecateList }: Summary) => defecateList[0]?.name === NO_MOVEMENT;

/** One more movement; "无排便" stands alone. */
export function addMovement(summary: Summary, type: DefecateType) {
  const movement = { ...type, canDelete: true };
  const others = summary.defecateList.filter(({ name }) => name !== NO_MOVEMENT);
  summary.defecateList = type.name === NO_MOVEMENT ? [movement] : [...others, movement];
}

/** The part of the day to which a time of the night belongs. */
export function dayPart(time: string, isAfterMidnight = false): string {
  const hour = Number(time.split(":")[0]);
  if (hour < 6) return "今日凌晨";
  if (hour < 12) return "今日上午";
  return (isAfterMidnight ? "今日" : "昨日") + (hour < 18 ? "下午" : "晚上");
}

export const wakeDayPart = ({ sleepTime, wakeTime }: Summary) =>
  dayPart(wakeTime, Number(sleepTime.split(":")[0]) < 12);

export const recordOf = (summary: Summary): YesterdayFeelRecord => ({
  defecateList: summary.defecateList.map(({ id, name }) => ({ id, defecateTypeName: name })),
  drinkTotalAmount: summary.drinkNum,
  emotionFraction: summary.emotionStar,
  experience: summary.emotionText,
  sleepDate: summary.sleepTime,
  wakeDate: summary.wakeTime,
  sleepQuality: summary.sleepStar,
  sportList: summary.motionBarList.filter(({ isChoose }) => isChoose).map(({ name }) => name),
  sportTime: summary.motionTime,
});
