import { randomUUID } from "node:crypto";
import dayjs, { type Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { YesterdayRecord } from "@/types/lifeRecord";
import type { Quality, Sport, YesterdayFeel, YesterdayFeelRecord } from "@/types/yesterdayFeel";
import { on } from "../api";
import { historyPage, recordedDays, timeText } from "../history";
import { each } from "../records";
import { refuse } from "../refusal";
import { bowelTypes, movementsOn, noMovement } from "./bowels";
import type { Member } from "./members";
import { drunkOn, waterTarget } from "./water";
import { isToday, weighIns } from "./weight";

/** `at` tells when the day before was summed up. */
type Summary = YesterdayFeelRecord & { id: string; at: Dayjs };

const sports: Sport[] = ["行走", "跑步", "跳操", "瑜伽", "游泳", "骑行", "力量训练", "球类"].map(
  (name, index) => ({ name, imagePath: `/up/zemtool/Image/exercise-kind-${index}.png` }),
);

const notes = ["晚上没忍住吃了两块饼干，今天补回来", "", "走了一万步，心情很好", "水喝够了，继续"];

/** The oldest first, one a day. */
const summaries = each((member: Member): Summary[] =>
  recordedDays(member).map((day, index) => ({
    id: randomUUID(),
    at: day.hour(8).minute(5 + (index % 40)),
    defecateList: movementsOn(member, day.subtract(1, "day")).map(({ id, type }) => ({
      id,
      defecateTypeName: type.name,
    })),
    drinkTotalAmount: drunkOn(member, day.subtract(1, "day")),
    emotionFraction: 1 + (index % 3),
    experience: notes[index % notes.length] ?? "",
    sleepDate: index % 4 === 0 ? "00:20" : "22:40",
    wakeDate: "06:50",
    sleepQuality: 1 + ((index + 1) % 3),
    sportList: index % 5 === 0 ? [] : [sports[index % 4]?.name ?? ""],
    sportTime: (index % 5) * 15,
  })),
);

const summaryOfToday = (member: Member) => summaries(member).find(isToday);
export const hasSummedUpYesterday = (member: Member) => summaryOfToday(member) !== undefined;

const moods = ["糟糕", "一般", "愉快"];
const isQuality = (value: number): value is Quality => [1, 2, 3].includes(value);
const oneDecimal = (value: number) => Math.round(value * 10) / 10;

const movementCount = ({ defecateList }: YesterdayFeelRecord) =>
  defecateList.filter(({ defecateTypeName }) => defecateTypeName !== noMovement.name).length;

function recordOf(member: Member, summary: Summary): YesterdayRecord {
  const weights = weighIns(member).filter(({ at }) => !at.isAfter(summary.at, "day"));
  const [first, before, last] = [weights[0], weights.at(-2), weights.at(-1)];
  const { id, at, drinkTotalAmount, sleepDate, wakeDate, sportTime, experience } = summary;
  const change = (from = last) => oneDecimal((last?.weight ?? 0) - (from?.weight ?? 0));
  return {
    id,
    date: timeText(at),
    fatReductionDay: at.diff(member.createdAt, "day"),
    originalWeight: first?.weight ?? 0,
    // What was lost counts as a gain here.
    totalDiffWeight: -change(first),
    weight: last?.weight ?? 0,
    diffWeight: change(before),
    drinkTotalAmount,
    sleepQuality: isQuality(summary.sleepQuality) ? summary.sleepQuality : 3,
    defecateCount: movementCount(summary),
    sleepDate,
    wakeDate,
    emotionFractionStr: moods[summary.emotionFraction - 1] ?? "",
    sportTime,
    sportDesc: summary.sportList.join("、"),
    experience,
  };
}

function knownOfYesterday(member: Member): YesterdayFeel {
  const yesterday = dayjs().subtract(1, "day");
  const summary = summaryOfToday(member);
  const common = {
    defecateType: [...bowelTypes, noMovement],
    drinkTargetAmount: waterTarget(member),
  };
  if (!summary) {
    return {
      ...common,
      defecateLog: movementsOn(member, yesterday).map(({ id, type }) => ({ ...type, id })),
      drinkTotalAmount: drunkOn(member, yesterday),
      motion: sports,
    };
  }
  const { drinkTotalAmount, sportTime, sleepQuality, sleepDate, wakeDate, emotionFraction } =
    summary;
  return {
    ...common,
    defecateLog: summary.defecateList.map(({ id, defecateTypeName }) => {
      const type = common.defecateType.find(({ name }) => name === defecateTypeName) ?? noMovement;
      return { ...type, id, canDelete: true };
    }),
    // The first one counts as chosen anyway.
    motion: sports
      .map((sport) => ({ ...sport, isChoose: summary.sportList.includes(sport.name) }))
      .sort((one, other) => Number(other.isChoose) - Number(one.isChoose)),
    ...{ drinkTotalAmount, sportTime, sleepQuality, sleepDate, wakeDate, emotionFraction },
  };
}

export const handlers = [
  on($baseUrl.findYesterdayFeel).forMember(({ member }) => knownOfYesterday(member)),

  on($baseUrl.yesterdayClockIn).forMember(({ member, data }) => {
    if (data.defecateList.length === 0) throw refuse("请选择昨日排便情况");
    if (!isQuality(data.sleepQuality)) throw refuse("请选择昨日睡眠质量");
    if (!isQuality(data.emotionFraction)) throw refuse("请选择昨日情绪");
    const earlier = summaryOfToday(member);
    // The app doesn't show the earlier note, so an empty one doesn't delete it.
    const experience = data.experience || earlier?.experience || "";
    const own = summaries(member);
    const place = earlier ? own.indexOf(earlier) : own.length;
    own[place] = { ...data, experience, id: earlier?.id ?? randomUUID(), at: dayjs() };
  }),

  on($baseUrl.getYesterdayRecord).forMember(({ member, data }) =>
    historyPage(
      summaries(member).map((summary) => recordOf(member, summary)),
      ({ date }) => date,
      data,
    ),
  ),
];
