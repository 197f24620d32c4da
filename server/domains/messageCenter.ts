/*
 * Keeps two lists of messages for each member, system notices under 0 and rewards under 1, and
 * answers the requests that count them, page them and mark them read. The first lists are made
 * from short seeds, and later messages are put in front by tell. Both tell and the read handler
 * change the stored lists in place, so every caller must go through notices(member) and not hold a
 * copy. Weekly reports come in by catchUp, which compares titles to tell each week once.
 */
import { randomUUID } from "node:crypto";
import dayjs, { type Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { InformType, NoticeLogItem } from "@/types/noticeLog";
import { on } from "../api";
import { timeText } from "../history";
import { pageOf } from "../lists";
import { each } from "../records";
import { FRIEND_BEANS } from "./coinGuides";
import type { Member } from "./members";
import { catchUp as catchUpReports, periodsOf } from "./reportPeriods";

/**
 * Without a time, noticesOf spreads the seeds over the past, while tell takes the present moment.
 */
type Seed = [title: string, url?: string, at?: Dayjs];

const REPORTS = "/pages/my/refat-report/refat-report";

/**
 * The week number makes each title distinct, and catchUp relies on that to recognise a report that
 * was told before.
 */
const reportsOf = (member: Member) =>
  periodsOf(member, 1).map(({ number, writtenAt }): Seed => [
    `第${number}周减脂周报已生成`,
    REPORTS,
    writtenAt,
  ]);

const system: Seed[] = [
  ["国庆期间客服工作时间调整为 9:00-17:00"],
  ["您的减脂周报有新的点评", REPORTS],
  ["营养教练李沐然发布了新动态", "/pages/example/find-new"],
  ["减脂公开课：外卖怎么点更轻", "/pages/chat/web-view/web-view?url=/stand-in/article"],
];
const friendJoined: Seed = [
  `好友通过您的推荐加入，奖励营养豆${FRIEND_BEANS}颗`,
  "/pages/my/coin/coin",
];
const award: Seed[] = [
  ["连续打卡7天，奖励营养豆20颗", "/pages/my/coin/coin"],
  friendJoined,
  ["体重首次低于70kg，获得勋章“轻装上阵”"],
  ["上传体型照，奖励营养豆5颗"],
];
const welcome: Seed[] = [["欢迎加入Tarvina，先看看每天要做什么吧", "/pages/example/plan"]];

/**
 * A seed without a time lies 26 hours further back for each place in the list: the third one is 52
 * hours old. Sorting comes before numbering, so ids and read marks follow the sorted order. With
 * unread = 2 the two newest are unread and the rest count as read.
 */
const noticesOf = (member: Member, type: InformType, seeds: Seed[], unread: number) =>
  seeds
    .map(([title, url, at], place) => ({
      ...{ title, url },
      at: at ?? dayjs().subtract(26 * place, "hour"),
    }))
    .toSorted((one, other) => other.at.diff(one.at))
    .map(({ title, url, at }, place): NoticeLogItem => ({
      id: `${member.id}-${type}-${place}`,
      title,
      createTime: timeText(at),
      isRead: place >= unread,
      url,
    }));

/** Newest first, by kind. */
const notices = each((member: Member): Record<InformType, NoticeLogItem[]> => {
  const isLong = member.vipType > 2;
  return {
    0: noticesOf(member, 0, isLong ? [...system, ...reportsOf(member)] : welcome, isLong ? 3 : 1),
    1: noticesOf(member, 1, isLong ? award : [], 2),
  };
});

/**
 * The id is random because those of the first lists are built from places, which shift once
 * something is put in front. The list is not sorted again, so the message stands first whatever
 * its time.
 */
function tell(member: Member, type: InformType, [title, url, at = dayjs()]: Seed) {
  const createTime = timeText(at);
  notices(member)[type].unshift({ id: randomUUID(), title, url, createTime, isRead: false });
}

export const tellOfFriend = (member: Member) => tell(member, 1, friendJoined);

/** Each week in service ends with a report. */
export function catchUp(member: Member) {
  // Must run before reportsOf below, which reads the periods.
  catchUpReports(member);
  const told = new Set(notices(member)[0].map(({ title }) => title));
  // Each report goes to the front, so walking backwards leaves them in the order that reportsOf
  // gives.
  for (const report of reportsOf(member).toReversed()) {
    if (!told.has(report[0])) tell(member, 0, report);
  }
}

/**
 * Anything but "1" is read as the system kind, a missing value too.
 */
const kindOf = (informType: string): InformType => (informType === "1" ? 1 : 0);
const unreadOf = (list: NoticeLogItem[]) => list.filter(({ isRead }) => !isRead).length;

export const handlers = [
  on($baseUrl.selectInformTypeToolCount).forMember(({ member }) => ({
    systemCount: unreadOf(notices(member)[0]),
    awardCount: unreadOf(notices(member)[1]),
  })),

  on($baseUrl.selectUserLog).forMember(({ member, data }) =>
    pageOf(notices(member)[kindOf(data.informType)], data.index, data.max),
  ),

  on($baseUrl.updateLogRead).forMember(({ member, data }) => {
    for (const notice of notices(member)[kindOf(data.informType)]) {
      // The flag arrives as text. An unknown id changes nothing and raises no error.
      if (data.all === "true" || notice.id === data.msgLogId) notice.isRead = true;
    }
  }),
];
