/*
 * Records bowel movements by member and shows them as a history by day. Each movement takes its
 * type from a fixed list by place. All functions work on the one list that movements(member)
 * returns: recording appends to it, correctMovements rewrites it in place, and the day views are
 * derived from it at each call.
 */
import { randomUUID } from "node:crypto";
import dayjs, { type Dayjs } from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { DefecateType } from "@/types/defecate";
import type { DefecateDay } from "@/types/lifeRecord";
import { on } from "../api";
import { byDay, historyPage, recordedDays, timeText } from "../history";
import { each } from "../records";
import { refuse } from "../refusal";
import type { Member } from "./members";

/**
 * The index goes into both id and image path, so reordering the names below would change which
 * picture belongs to which type.
 */
const type = (name: string, index: number): DefecateType => ({
  id: `type-${index}`,
  name,
  imagePath: `/up/zemtool/Image/stool-${index}.png`,
});

export const bowelTypes = [
  "坚果状",
  "硬块条状",
  "裂纹条状",
  "光滑条状",
  "软团状",
  "糊状",
  "水样",
].map(type);

/** The answer for a day without a movement. */
export const noMovement = type("无排便", bowelTypes.length);

interface Movement {
  id: string;
  at: Dayjs;
  type: DefecateType;
  desc: string;
}

/**
 * A place outside the list, such as 7, falls back to noMovement.
 */
const movement = (at: Dayjs, place: number, desc: string): Movement => ({
  id: randomUUID(),
  at,
  type: bowelTypes[place] ?? noMovement,
  desc,
});

/** The oldest first. */
const movements = each((member: Member): Movement[] => {
  // Each recorded day gets one at 7:40, and days 1, 5, 9 and so on a second at 20:15.
  const past = recordedDays(member).flatMap((day, index) => [
    movement(day.hour(7).minute(40), 3, index % 3 ? "" : "很顺畅，喝够水果然有用"),
    ...(index % 4 === 1 ? [movement(day.hour(20).minute(15), 2, "晚饭吃得有点干")] : []),
  ]);
  // Members with recorded days also get one for the present moment; the others start with nothing.
  return past.length > 0 ? [...past, movement(dayjs(), 3, "")] : [];
});

export const movementsOn = (member: Member, day: Dayjs) =>
  movements(member).filter(({ at }) => at.isSame(day, "day"));

/** What he says afterwards of a whole day. Those he recorded on it are known by their id, others have a type's. */
export function correctMovements(
  member: Member,
  day: Dayjs,
  listed: { id: string; defecateTypeName: string }[],
) {
  const recorded = movementsOn(member, day);
  const isKept = (movement: Movement) => listed.some(({ id }) => id === movement.id);
  const added = listed
    .filter(({ id }) => !recorded.some((movement) => movement.id === id))
    .flatMap(({ defecateTypeName }) => {
      const place = bowelTypes.findIndex(({ name }) => name === defecateTypeName);
      // An unknown name adds nothing. "无排便" isn't among bowelTypes either, so a list with that
      // alone clears the day.
      return place < 0 ? [] : [movement(day.endOf("day"), place, "")];
    });
  const own = movements(member);
  // Other days stay untouched; on this day only what is listed survives. If a and b were recorded
  // and a is listed with a new type, b goes and the new one is added at the end of the day.
  const kept = own.filter((one) => !recorded.includes(one) || isKept(one));
  // Spliced rather than replaced, because the member's list has to remain the same array. Sorting
  // keeps it oldest first.
  own.splice(0, own.length, ...[...kept, ...added].toSorted((one, other) => one.at.diff(other.at)));
}

const movementDays = (member: Member): DefecateDay[] =>
  byDay(movements(member)).map(({ day, rows }) => ({
    id: day,
    date: `${day} 00:00:00`,
    items: rows.map(({ at, type: { imagePath, name }, desc }) => ({
      imagePath,
      desc: desc || name,
      createTime: timeText(at),
    })),
  }));

export const handlers = [
  on($baseUrl.selectAllType).forAnyone(() => bowelTypes),

  on($baseUrl.recordDefecate).forMember(({ member, data }) => {
    const chosen = bowelTypes.find(({ name }) => name === data.defecateTypeName);
    // "无排便" is refused here too, since it can't be recorded as a movement.
    if (!chosen) throw refuse("请选择便便类型");
    movements(member).push(movement(dayjs(), bowelTypes.indexOf(chosen), data.desc));
  }),

  on($baseUrl.getDefecateRecord).forMember(({ member, data }) =>
    historyPage(movementDays(member), ({ date }) => date, data),
  ),
];
