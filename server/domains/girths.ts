/*
 * Keeps each member's body measurements as one original set and a list of clock-ins, and serves
 * them as an overview, a history and measuring examples. Differences and record lows are computed
 * from that state on each request, so a deletion or a new original shows at once. Input passes
 * through `read` before anything is stored. The lookups of the latest clock-in depend on new ones
 * being added at the end.
 */
import { randomUUID } from "node:crypto";
import dayjs, { type Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type {
  GirthKey,
  GirthRecord,
  GirthRow,
  MeasureExample,
  OriginalGirths,
  StoredGirth,
} from "@/types/girth";
import { on } from "../api";
import { historyPage, recordedDays, timeText } from "../history";
import { each } from "../records";
import { refuse } from "../refusal";
import type { Member } from "./members";
import { endNotice } from "./notices";

/** In cm. */
type Girths = Record<GirthKey, number>;
type ClockIn = Girths & { id: string; at: Dayjs };

const keys = ["waistline", "hips", "thigh", "arm"] as const;
const forEachKey = (value: (key: GirthKey) => number): Girths => ({
  waistline: value("waistline"),
  hips: value("hips"),
  thigh: value("thigh"),
  arm: value("arm"),
});
const oneDecimal = (value: number) => Math.round(value * 10) / 10;

const start: Girths = { waistline: 82.5, hips: 99, thigh: 58.4, arm: 30.2 };
/** What the forty days took off. */
const loss: Girths = { waistline: 6.4, hips: 3.8, thigh: 2.6, arm: 1.4 };

const girths = each((member: Member) => {
  // Keeps the first recorded day and every second one after it.
  const days = recordedDays(member).filter((_, index) => index % 2 === 0);
  const clockIns = days.map((day, index): ClockIn => {
    // The share of `loss` reached by this clock-in, with a small wave so that the values do not
    // fall evenly. Index 0 gives 0, so the first clock-in equals `start`. Index 10 of 20 gives
    // about 0.44, and so a waistline of 79.7.
    const way = index / days.length + 0.06 * Math.sin(3 * index);
    return {
      id: randomUUID(),
      at: day.hour(7).minute(20 + index),
      ...forEachKey((key) => oneDecimal(start[key] - way * loss[key])),
    };
  });
  /** The oldest first. */
  return { original: clockIns.length > 0 ? start : undefined, clockIns };
});

/** The oldest first. */
export const girthClockIns = (member: Member) => girths(member).clockIns;

/** Infinite for a member without a clock-in. */
export function daysSinceGirths(member: Member): number {
  // Both moments are cut to the start of their day, so calendar days are counted: a clock-in at
  // 23:00 is one day old at 01:00.
  const latest = girths(member).clockIns.at(-1);
  return latest ? dayjs().startOf("day").diff(latest.at.startOf("day"), "day") : Infinity;
}

function read(record: GirthRecord): Girths {
  const { bodyWaistline, bodyHips, bodyThigh, bodyArm } = record;
  const typed = { waistline: bodyWaistline, hips: bodyHips, thigh: bodyThigh, arm: bodyArm };
  const values = forEachKey((key) => oneDecimal(Number(typed[key])));
  // The condition is negated so that NaN, from missing or non-numeric input, is refused as well.
  // It sees the rounded values: 1.04 becomes 1 and is refused, 200.04 becomes 200 and passes.
  if (keys.some((key) => !(values[key] > 1 && values[key] <= 200))) {
    throw refuse("体围数据不正确，请输入1~200cm之间的数值");
  }
  return values;
}

/**
 * A negative result means the later value is smaller. If either side is missing, all differences
 * are 0, as for a first clock-in with nothing before it. Rounding again removes the tails that
 * subtracting decimals can leave.
 */
const difference = (later: Girths | undefined, earlier: Girths | undefined) =>
  forEachKey((key) => (later && earlier ? oneDecimal(later[key] - earlier[key]) : 0));

function overview(member: Member): { girthList: (Girths | GirthRow)[] } {
  const { original, clockIns } = girths(member);
  const latest = clockIns.at(-1);
  // Without a clock-in the list is empty, even if an original set is stored.
  if (!latest || !original) return { girthList: [] };
  // Copies the four sizes alone, so the id and time of the clock-in stay out of the rows.
  const now = forEachKey((key) => latest[key]);
  return {
    girthList: [
      now,
      { name: "初始", ...original },
      { name: "最新", ...now },
      { name: "对比上次", ...difference(now, clockIns.at(-2)) },
      { name: "累计变化", ...difference(now, original) },
    ],
  };
}

const weekdays = ["周日", "周一", "周二", "周三", "周四", "周五", "周六"];

function storedGirths(member: Member): StoredGirth[] {
  const { original, clockIns } = girths(member);
  return clockIns.map((clockIn, place) => {
    const total = difference(clockIn, original);
    // A low must be strictly below all earlier values: of 80.1, 79.8 and 79.8 only the second is
    // one. `every` is true for an empty list, so `place > 0` is what keeps the first clock-in from
    // counting.
    const isLow = (key: GirthKey) =>
      place > 0 && clockIns.slice(0, place).every((earlier) => earlier[key] > clockIn[key]);
    return {
      id: clockIn.id,
      createTime: timeText(clockIn.at),
      week: weekdays[clockIn.at.day()] ?? "",
      bodyWaistline: clockIn.waistline,
      bodyHips: clockIn.hips,
      bodyThigh: clockIn.thigh,
      bodyArm: clockIn.arm,
      totalDiffWaistline: total.waistline,
      totalDiffHips: total.hips,
      totalDiffThigh: total.thigh,
      totalDiffArm: total.arm,
      isHistoryLowWaistline: isLow("waistline"),
      isHistoryLowHips: isLow("hips"),
      isHistoryLowThigh: isLow("thigh"),
      isHistoryLowArm: isLow("arm"),
    };
  });
}

/**
 * The empty object lets the caller spread the result without adding fields when there is no
 * original.
 */
const originalGirths = (original: Girths | undefined): OriginalGirths =>
  original
    ? {
        originalwaistline: original.waistline,
        originalHips: original.hips,
        originalThigh: original.thigh,
        originalArm: original.arm,
      }
    : {};

const notices = [
  "早晨空腹、排便后测量，每次在同一时间",
  "软尺贴着皮肤，不要勒紧",
  "自然呼吸，在呼气末读数",
];

const example = (
  type: number,
  name: string,
  desc: MeasureExample["desc"],
  hasFalsePicture = true,
): MeasureExample => ({
  name,
  desc,
  truePicture: `/up/zemtool/Image/measure-right-${type}.png`,
  falsePicture: hasFalsePicture ? `/up/zemtool/Image/measure-wrong-${type}.png` : "",
  hasFalsePicture,
  noticeList: notices,
});

const examples = [
  example(1, "腰围测量", ["站直，双脚并拢，软尺绕", "肚脐上方最细的地方", "水平一圈。"]),
  example(2, "腹围测量", ["站直，放松腹部，软尺绕", "肚脐下方两指处", "水平一圈。"]),
  example(3, "臀围测量", ["双脚并拢，软尺绕", "臀部最宽的地方", "水平一圈。"]),
  example(4, "手臂围测量", ["手臂自然下垂，软尺绕", "上臂中间最粗的地方", "一圈。"], false),
  example(5, "大腿围测量", ["双脚分开与肩同宽，软尺绕", "大腿根部下方最粗的地方", "水平一圈。"]),
];

export const handlers = [
  on($baseUrl.getUserGirth).forMember(({ member }) => overview(member)),

  on($baseUrl.girthClockIn).forMember(({ member, data }) => {
    // Checked before any change, so refused input leaves both the clock-ins and the original
    // alone.
    const values = read(data);
    const own = girths(member);
    // A first clock-in also becomes the original, replacing one set before it. The same happens
    // after all clock-ins have been deleted.
    if (own.clockIns.length === 0) own.original = values;
    own.clockIns.push({ id: randomUUID(), at: dayjs(), ...values });
    endNotice(member, "Girth");
  }),

  on($baseUrl.updateOriginal).forMember(({ member, data }) => {
    // Replaces the whole object; changing its fields would alter `start`, which seeded members
    // share.
    girths(member).original = read(data);
  }),

  on($baseUrl.deleteGirthClockIn).forMember(({ member, data }) => {
    const { clockIns } = girths(member);
    const place = clockIns.findIndex(({ id }) => id === data.girthId);
    if (place < 0) throw refuse("记录不存在或已删除");
    // The original stays, so the total differences of the remaining clock-ins do not move.
    clockIns.splice(place, 1);
  }),

  on($baseUrl.getGirthRecord).forMember(({ member, data }) => ({
    ...originalGirths(girths(member).original),
    recordList: historyPage(storedGirths(member), ({ createTime }) => createTime, data),
  })),

  on($baseUrl.standardExample).forAnyone(({ data }) => {
    // Types count from 1. A type out of range or not numeric finds nothing and is refused.
    const found = examples[Number(data.type) - 1];
    if (!found) throw refuse("没有这个示范");
    return found;
  }),
];
