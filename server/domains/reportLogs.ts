import dayjs, { type Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { LevelItem, ReportLog } from "@/types/reportLog";
import { on } from "../api";
import { dayText } from "../history";
import { each } from "../records";
import { refuse } from "../refusal";
import { movementsOn } from "./bowels";
import { dietitianOf } from "./dietitians";
import type { Member } from "./members";
import { levelName, levels } from "./study/levels";
import { passedLevels } from "./study/progress";
import { drunkOn } from "./water";
import { weighIns, weightGoals } from "./weight";

const oneDecimal = (value: number) => Math.round(value * 10) / 10;

const shares = (names: string[], values: number[]): LevelItem[] =>
  names.map((levelName, place) => ({ levelName, value: values[place] ?? 0 }));

const feelings = (...values: number[]) => shares(["愉快", "一般", "糟糕", "未打卡"], values);

function weightReport(member: Member, days: Dayjs[]): ReportLog["weightReport"] {
  const ydata = days.map(
    (day) => weighIns(member).findLast(({ at }) => at.isSame(day, "day"))?.weight ?? null,
  );
  const known = ydata.filter((weight) => weight !== null);
  const [first = 0] = known;
  const weight = known.at(-1) ?? 0;
  const { original, target } = weightGoals(member);
  return {
    weight,
    diffWeight: known.length > 1 ? oneDecimal(weight - first) : null,
    loseFatPercent: Math.max(0, Math.round((100 * (original - weight)) / (original - target || 1))),
    originalWeight: original,
    targetWeight: target,
    xdata: days.map((day) => day.format("M/D")),
    ydata,
  };
}

function sections(member: Member, days: Dayjs[]): Partial<ReportLog> {
  const labels = days.map((day) => day.format("M/D"));
  const studied = passedLevels(member).filter(({ at }) =>
    days.some((day) => day.isSame(at, "day")),
  );
  const movements = days.map((day) => movementsOn(member, day));
  const coach = dietitianOf(member);
  const count = days.length;
  return {
    weightReport: weightReport(member, days),
    menuReport: {
      breakfastClockNum: count - 1,
      lunchClockNum: count,
      supperClockNum: Math.floor(count * 0.7),
      menuLevelItems: shares(["满分", "良好", "一般", "未打卡"], [count, count - 2, 3, 2]),
      bestMealId: "best",
      bestMealShowImagePath: "/up/duvize/Image/meal-3.png",
      dietitianReplyNum: 2 * count,
    },
    drinkReport: { xdata: labels, ydata: days.map((day) => drunkOn(member, day)) },
    girthReport: [
      { name: "腰围", diffValue: -2.1 },
      { name: "臀围", diffValue: -1.2 },
      { name: "大腿围", diffValue: 0 },
      { name: "手臂围", diffValue: 0.3 },
    ],
    studyReport: {
      courseNameList: studied.map(({ level }) => levelName(level)),
      studyCourseNum: passedLevels(member).length,
      totalCourseNum: levels().length,
    },
    emotionReport: {
      lastEmotionLevelItems: feelings(14, 9, 3, 4),
      nowEmotionLevelItems: feelings(18, 8, 1, 3),
      prompt: "心情比上月好，继续保持，情绪稳定的人更不容易暴食。",
    },
    sleepReport: {
      lastSleepLevelItems: [],
      nowSleepLevelItems: feelings(12, 10, 5, 3),
      prompt: "有5天睡得不好，试试十一点前放下手机。",
    },
    defecateReport: {
      ydata: movements.map(({ length }) => length),
      defecateItems: movements.map((ofDay, place) => ({
        date: labels[place] ?? "",
        imagePathItems: ofDay.map(({ type }) => type.imagePath),
      })),
    },
    conclusionReport: coach && {
      dietitianImagePath: coach.imagePath,
      dietitianName: coach.name,
      serviceDay: dayjs().diff(member.createdAt, "day") + 1,
      activeChatNum: 3 * count,
      prompt: "这段时间三餐记录得很完整。接下来把晚餐的主食换成一半粗粮，水再多喝一杯。",
    },
  };
}

type Sections = ReturnType<typeof sections>;

/** A report over so many days, of which the last was so many days ago. */
function reportOf(
  member: Member,
  id: string,
  [length, endedDaysAgo]: [length: number, endedDaysAgo: number],
  choose = (all: Sections): Sections => all,
): ReportLog {
  const days = Array.from({ length }, (_, place) =>
    dayjs()
      .startOf("day")
      .subtract(endedDaysAgo + length - 1 - place, "day"),
  );
  const isWeek = length === 7;
  const [first = dayjs()] = days;
  return {
    id: `${member.id}-${id}`,
    reportName: isWeek
      ? `${first.format("M月D日")}当周减脂报告`
      : `${first.format("M月D日")}起的月减脂报告`,
    reportType: isWeek ? "WeeklyReport" : "MonthlyReport",
    setCreateDate: dayText(first),
    endCreateDate: dayText(days.at(-1) ?? first),
    userImagePath: member.imagePath,
    chatRecordNum: 3 * length,
    ...choose(sections(member, days)),
  };
}

/** A member's weeks and months, the newest first; one of the weeks is empty. */
const reportLogs = each((member: Member): ReportLog[] =>
  member.vipType < 4
    ? []
    : [
        reportOf(member, "week-1", [7, 1]),
        reportOf(member, "week-2", [7, 8], (all) => ({ ...all, menuReport: null })),
        reportOf(member, "week-3", [7, 15], () => ({})),
        reportOf(member, "month-1", [30, 1]),
      ],
);

export const handlers = [
  on($baseUrl.selectReportLogList).forMember(({ member, data }) =>
    reportLogs(member)
      .filter(({ reportType }) => reportType === data.reportType)
      .map(({ id, reportName, setCreateDate, endCreateDate }) => ({
        ...{ id, reportName, setCreateDate, endCreateDate },
      })),
  ),

  on($baseUrl.getReportLogById).forMember(({ member, data }) => {
    const report = reportLogs(member).find(({ id }) => id === data.id);
    if (!report) throw refuse("报告不存在");
    return report;
  }),
];
