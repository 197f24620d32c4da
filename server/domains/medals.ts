/*
 * Describes the medals in groups by kind and turns them into the albums and the total that a
 * member sees. Both answers are built by groupsOf on each request from the same fixed table, so
 * they agree. The member matters only through her state: without a service that has begun, the
 * medals are listed but not earned.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { MedalGroup, MedalItem, MedalKind } from "@/types/medal";
import { on } from "../api";
import type { Member } from "./members";

/** A drawing, what the medal is called, and how often a member in service has earned it. */
type Seed = [thing: string | undefined, name: string, getNumber: number];

/**
 * The type demands an entry for each kind, so one without medals needs an empty list, which yields
 * an empty album.
 */
const kinds: Record<MedalKind, [group: string, medals: Seed[]][]> = {
  0: [
    [
      "上称勋章",
      [
        ["scale", "初次上称", 1],
        ["week", "连续7天", 12],
        ["month", "连续30天", 0],
      ],
    ],
    [
      "餐单勋章",
      [
        ["breakfast", "早餐达人", 99],
        ["lunch", "午餐达人", 100],
        ["dinner", "晚餐达人", 68],
      ],
    ],
    [
      "减重勋章",
      [
        ["loss", "减重2kg", 1],
        [undefined, "减重5kg", 0],
      ],
    ],
  ],
  1: [
    [
      "成长日记勋章",
      [
        ["diary", "第一篇日记", 1],
        ["essence", "精华日记", 4],
        ["likes", "百赞日记", 0],
      ],
    ],
  ],
  2: [],
};

/**
 * Narrows plain text to a kind, needed both for the table's own keys and for the name in a
 * request.
 */
const isKind = (name: string): name is MedalKind => name in kinds;

const medalsOf = ({ vipType }: Member, medals: Seed[]): MedalItem[] =>
  medals.map(([thing, name, count], showOrder) => {
    // States 3, 4 and 5 (paused, in service, graduated) show the table's numbers; 1 and 2 show
    // zero.
    const getNumber = vipType > 2 ? count : 0;
    // A medal without a drawing gets an empty path in either state, as "减重5kg" does.
    const picture = (state: string) => (thing ? `/up/medal/medal-${thing}-${state}.png` : "");
    return {
      showOrder,
      name,
      getNumber,
      imagePath: picture(getNumber ? "won" : "open"),
      imagePathSelected: getNumber ? picture("won") : "",
    };
  });

const groupsOf = (member: Member, kind: MedalKind): MedalGroup[] =>
  kinds[kind].map(([name, medals]) => ({ name, medalAlbumJoin: medalsOf(member, medals) }));

/**
 * The count adds up how often medals were earned, not how many different ones: 280 for scales and
 * meals, 1 for weight loss and 5 for diaries make 286.
 */
export const handlers = [
  on($baseUrl.selectMyMedalCount).forMember(({ member }) =>
    Object.keys(kinds)
      .filter(isKind)
      .flatMap((kind) => groupsOf(member, kind))
      .flatMap(({ medalAlbumJoin }) => medalAlbumJoin ?? [])
      .reduce((count, { getNumber }) => count + getNumber, 0),
  ),
  on($baseUrl.selectMyMedalName).forMember(({ member, data }) =>
    isKind(data.name) ? groupsOf(member, data.name) : [],
  ),
];
