import dayjs, { type Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type {
  DietReport,
  DietReportSummary,
  DietReportType,
  WeekTable,
  WeightLossGraph,
} from "@/types/dietReport";
import { on } from "../api";
import { dayText, timeText } from "../history";
import { pageOf } from "../lists";
import { each } from "../records";
import { refuse } from "../refusal";
import { dietitianOf } from "./dietitians";
import type { Member } from "./members";

interface StoredReport extends DietReportSummary {
  type: DietReportType;
  start: Dayjs;
  days: number;
  /** Tells its figures from those of the others. */
  seed: number;
  hasCurve: boolean;
  readTime: string;
}

const names = { 1: "weekly", 2: "monthly", 3: "graduation" };
const lengths = { 1: 7, 2: 28, 3: 84 };
const titles: Record<DietReportType, (place: number) => string> = {
  1: (place) => `第${place}周减脂报告`,
  2: (place) => `第${place}月减脂报告`,
  3: () => "减脂毕业报告",
};
const oneDecimal = (value: number) => Math.round(value * 10) / 10;

function report(member: Member, type: DietReportType, place: number, count: number): StoredReport {
  const days = lengths[type];
  const start = dayjs()
    .startOf("day")
    .subtract((count - place + 1) * days, "day");
  const size = type === 1 ? 1 : 2 * type;
  const change = (most: number, shift: number) =>
    oneDecimal(size * (((place * 5 + shift) % 7) / 6 - 0.6 - 0.2 * type) * most);
  return {
    id: `${member.id}-${names[type]}-${place}`,
    type,
    start,
    days,
    seed: place,
    weekNumber: titles[type](place),
    periodTime: `${dayText(start)} 至 ${dayText(start.add(days - 1, "day"))}`,
    weightContrast: change(1.2, 0),
    bfrContrast: change(0.8, 3),
    waistCircumference: change(1.5, 1),
    diffAbdomen: change(1.6, 5),
    hipCircumference: change(1, 2),
    thighCircumference: place % 3 ? change(0.7, 4) : 0,
    armCircumference: place % 2 ? null : change(0.4, 6),
    hasCurve: !(type === 1 && place === 9),
    readTime: place < count - 1 ? timeText(start.add(days, "day").hour(9)) : "",
  };
}

/** The newest first. */
const reports = each((member: Member): StoredReport[] => {
  if (member.vipType !== 4 && member.vipType !== 5) return [];
  const made = (type: DietReportType, count: number) =>
    Array.from({ length: count }, (_, place) => report(member, type, count - place, count));
  return [...made(1, 11), ...made(2, 2), ...made(3, 1)];
});

function find(member: Member, id: string): StoredReport {
  const found = reports(member).find((one) => one.id === id);
  if (!found) throw refuse("报告不存在");
  return found;
}

const measures = [
  ["体重(kg)", "weightContrast", 62],
  ["体脂率(%)", "bfrContrast", 29],
  ["腰围(cm)", "waistCircumference", 78],
  ["腹围(cm)", "diffAbdomen", 84],
  ["臀围(cm)", "hipCircumference", 95],
  ["大腿围(cm)", "thighCircumference", 54],
  ["手臂围(cm)", "armCircumference", 28],
] as const;

function details(member: Member, stored: StoredReport): DietReport {
  const { weekNumber, periodTime, days, seed, readTime, start } = stored;
  const teacher = dietitianOf(member);
  const written = start.add(days - 1, "day").hour(20);
  return {
    weekNumber,
    periodTime,
    contrastValueList: measures.map(([name, field, from]) => {
      const change = stored[field] ?? 0;
      const lastValue = oneDecimal(from + change);
      return { name, preValue: from, lastValue, diffValue: Math.abs(change), isAsc: change <= 0 };
    }),
    deedDateList: [
      { name: "上称(次)", numberData: days - 1 },
      { name: "三餐打卡(次)", numberData: 3 * days - 2 - (seed % 4) },
      { name: "喝水达标(天)", numberData: days - 2 },
      { name: "运动(次)", numberData: Math.round(days / 2) },
    ],
    points: days - 2,
    sleepCount: days - 3,
    sleepSoundly: days - 1 - (seed % 3),
    replyList:
      seed % 5 === 4
        ? []
        : [
            {
              userId: teacher?.id ?? "teacher",
              imagePath: teacher?.imagePath ?? null,
              userName: teacher?.name ?? "营养师",
              content:
                "三餐打卡很稳定，蔬菜量比上一期多了不少。晚餐的主食可以再少三分之一，下一期我们一起把加餐换成水果。",
              createTime: timeText(written),
            },
            {
              userId: member.id,
              imagePath: member.imagePath,
              userName: member.nickName,
              content: "收到，晚餐从今天开始改！",
              createTime: timeText(written.add(2, "hour")),
            },
          ],
    isSee: readTime ? 1 : 0,
    readTime,
  };
}

const weekdays = "周日 周一 周二 周三 周四 周五 周六".split(" ");

function week({ id, start, seed }: StoredReport, place: number): WeekTable {
  const first = start.add(7 * place, "day");
  const scoreAt = (day: number, meal: number) => {
    const mark = (seed + 3 * place + 5 * day + 2 * meal) % 9;
    return mark === 0 ? 0 : 68 + 4 * mark;
  };
  const days = weekdays.map((_, day) => ({
    id: `${id}-${place}-${day}`,
    week: weekdays[first.add(day, "day").day()] ?? "",
    weightClockIn: (seed + day + place) % 6 !== 0,
    breakfastScore: scoreAt(day, 0),
    lunchScore: scoreAt(day, 1),
    supperScore: scoreAt(day, 2),
  }));
  const rateOf = (field: "breakfastScore" | "lunchScore" | "supperScore") =>
    Math.round((100 * days.filter((day) => day[field] > 0).length) / days.length);
  return {
    title: `${first.format("M月D日")}—${first.add(6, "day").format("M月D日")}`,
    week: days,
    weightRate: days.filter(({ weightClockIn }) => weightClockIn).length,
    breakfastRate: rateOf("breakfastScore"),
    lunchRate: rateOf("lunchScore"),
    supperRate: rateOf("supperScore"),
    breakfastEva: 1,
    lunchEva: 2,
    supperEva: 3 - (seed % 2),
    highThreeJoin: [
      { imagePath: `/up/duvize/Image/meal-${seed + place}.png`, showScore: 100 },
      { imagePath: `/up/duvize/Image/meal-${seed + place + 4}.png`, showScore: 96 },
      {
        imagePath: place % 2 ? null : `/up/duvize/Image/meal-${seed + place + 7}.png`,
        showScore: 96,
      },
    ],
  };
}

const weeks = (stored: StoredReport, from: number, count: number) =>
  Array.from({ length: count }, (_, place) => week(stored, from + place));

function curve({
  type,
  days,
  start,
  seed,
  hasCurve,
  weightContrast,
}: StoredReport): WeightLossGraph {
  const change = weightContrast ?? 0;
  const points = Array.from({ length: days }, (_, day) => ({
    date: start.add(day, "day").format("M/D"),
    weight:
      (day + seed) % 6 === 3
        ? null
        : oneDecimal(62 + (change * day) / (days - 1) + ((day * 7 + seed) % 5) / 10 - 0.2),
  }));
  return {
    weightList: hasCurve
      ? [{ dateList: points.map(({ date }) => date), list: points.map(({ weight }) => weight) }]
      : null,
    cumulativeWeightLoss: oneDecimal(-2 * change),
    reportType: ({ 1: "WeeklyReport", 2: "MonthlyReport", 3: "GraduationReport" } as const)[type],
  };
}

export const handlers = [
  on($baseUrl.selectDietReportBat).forMember(({ member, data }) =>
    pageOf(
      reports(member).filter(({ type }) => String(type) === data.type),
      data.page,
      data.size,
    ),
  ),
  on($baseUrl.selectDietReportDetails).forMember(({ member, data }) =>
    details(member, find(member, data.id)),
  ),
  on($baseUrl.selectTeacherSummedUp).forMember(({ member, data }) => {
    find(member, data.id);
    return null;
  }),
  on($baseUrl.selectHaveReviewed).forMember(({ member, data }) => {
    find(member, data.id).readTime ||= timeText(dayjs());
  }),
  on($baseUrl.selectDetailsWeeklyReport).forMember(({ member, data }) =>
    week(find(member, data.id), 0),
  ),
  on($baseUrl.selectDetailsMonthlyReport).forMember(({ member, data }) => ({
    monthReportTableJoins: weeks(find(member, data.id), 0, 4),
  })),
  on($baseUrl.selectGraduationReport).forMember(({ member, data }) => ({
    monthReportTableJoins: ["第一个月", "第二个月", "第三个月"].map((title, month) => ({
      title,
      monthReportTableJoins: weeks(find(member, data.id), 4 * month, 4),
    })),
  })),
  on($baseUrl.selectWeightLossGraph).forMember(({ member, data }) => curve(find(member, data.id))),
];
