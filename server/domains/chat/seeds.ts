/*
 * Builds the conversations that a member starts with, from scripts of talk and her membership
 * type. A script is parsed into talks, each with a start time and lines, and `tell` writes them
 * through `add`. Since `add` appends without sorting, whatever is told must come in order of time,
 * oldest first. The result goes through `groupsOf`, from which the chat handlers take their
 * groups.
 */
import dayjs, { type Dayjs } from "dayjs";
import { each } from "../../records";
import { hasDietitian, homeInstId, type Member } from "../members";
import { add, coachOf, type Content, type Group, openGroup, text } from "./groups";
import { kinds } from "./kinds";
import { coaching, daily, group as groupTalk } from "./talks";

/**
 * `content` is a function because `tellForMonths` tells the same talks again and again: a call per
 * telling gives a repeated picture a new file number.
 */
interface Talk {
  at: Dayjs;
  lines: { isOneself: boolean; content: () => Content }[];
}

/**
 * The first two characters are the speaker's mark and a space. "> {图片}" becomes the member's
 * sample picture; words in braces that `kinds` doesn't know stay plain text, braces included.
 */
function readLine(line: string) {
  const said = line.slice(2);
  const kind = kinds[/^\{(.+)\}$/.exec(said)?.[1] ?? ""];
  return { isOneself: line.startsWith(">"), content: kind ?? (() => text(said)) };
}

const readTalks = (talks: string): Talk[] =>
  talks
    .trim()
    .split("\n\n")
    .map((talk) => {
      // A heading such as "3 12:30" means three days ago at 12:30. Without one the defaults put
      // the talk at midnight today.
      const [, days = 0, hour = 0, minute = 0] = /^(\d+) (\d+):(\d+)\n/.exec(talk) ?? [];
      return {
        at: dayjs().subtract(Number(days), "day").hour(Number(hour)).minute(Number(minute)),
        lines: talk
          .split("\n")
          .filter((line) => /^[<>] /.test(line))
          .map(readLine),
      };
    });

/** A line a minute. */
function tell(group: Group, { at, lines }: Talk) {
  lines.forEach(({ isOneself, content }, minute) => {
    // `add` spreads the content last, so this overrides its default of unread for the member's own
    // messages.
    add(group, { ...content(), isOppositeRead: true }, { isOneself, at: at.add(minute, "minute") });
  });
}

/** Exchanges every half hour from morning to night, up to yesterday. */
function tellForMonths(group: Group, count: number) {
  const talks = readTalks(daily);
  const morning = dayjs().startOf("day").hour(7).minute(30);
  const aDay = 28;
  const lines = talks.reduce((sum, talk) => sum + talk.lines.length, 0) / talks.length;
  // If talks averaged 4 lines, 10,000 messages would need 10,000 / 4 / 28 = 89.3, so 90 days. A
  // day's 28 talks start from 7:30 to 21:00, and the last day is yesterday.
  const days = Math.ceil(count / lines / aDay);
  for (let place = 0; place < days * aDay; place++) {
    const day = morning.subtract(days - Math.floor(place / aDay), "day");
    const talk = talks[place % talks.length];
    if (talk) tell(group, { ...talk, at: day.add(30 * (place % aDay), "minute") });
  }
}

function greet(group: Group, at = group.member.createdAt) {
  const greeting = `${group.member.nickName}你好，我是你的营养教练${coachOf(group).name}。有问题随时问我！`;
  add(group, text(greeting), { isOneself: false, at });
}

function announce(group: Group, count: number) {
  for (let left = count; left > 0; left--) {
    // Counting down keeps the log in order: of 120 notices, number 1 is 1,200 minutes old and
    // number 120 is 10 minutes old.
    const at = dayjs().subtract(10 * left, "minute");
    add(group, text(`第${count - left + 1}条群公告：今天也要记得多喝水`), { isOneself: false, at });
  }
  group.unread = count;
}

/** What a member finds in the chat when she comes to an institution. */
export function beginGroups(member: Member): Group[] {
  if (!hasDietitian(member)) return [];
  const group = openGroup(member, 0, "减脂服务群");
  const talksALot = member.mobile?.endsWith("13800000006") && member.instId === homeInstId;
  // The greeting is added first, so it must also be the oldest. The 100 days hold as long as
  // `tellForMonths` reaches back less far; undefined selects the default, `createdAt`.
  greet(group, talksALot ? dayjs().subtract(100, "day") : undefined);
  if (talksALot) tellForMonths(group, 10_000);
  else if (member.vipType === 4) readTalks(coaching).forEach((talk) => tell(group, talk));
  group.unread = 1;
  if (member.vipType !== 5) return [group];

  const club = openGroup(member, 1, "维持期同学会");
  readTalks(groupTalk).forEach((talk) => tell(club, talk));
  const news = openGroup(member, 2, "健康早知道");
  news.status = "";
  announce(news, 120);
  return [group, club, news];
}

/** The member's conversations, the main one first. */
export const groupsOf = each(beginGroups);
