/*
 * Keeps a list of front and side photos for each member and lets the member read, add, replace and
 * page through them. The list starts from every sixth recorded day, and additions go to its end,
 * so the last entry is the latest. Lookups go through the member's own list, so another member's
 * id finds nothing.
 */
import { randomUUID } from "node:crypto";
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { BodyPhotoRecord } from "@/types/bodyPhoto";
import { on } from "../api";
import { dayText, historyPage, recordedDays } from "../history";
import { each } from "../records";
import { refuse } from "../refusal";
import type { Member } from "./members";

/** The oldest first. */
const photos = each((member: Member): BodyPhotoRecord[] =>
  recordedDays(member)
    .filter((_, index) => index % 6 === 0)
    .map((day, index) => ({
      id: randomUUID(),
      dateStr: dayText(day),
      mediaList: ["front", "side"].map(
        (side) => `/up/zemtool/Image/body-photo-${side}-${index}.png`,
      ),
    })),
);

/**
 * Exactly two non-empty paths pass; null, a single photo or an empty string is refused.
 */
const requirePair = (mediaList: string[] | null) => {
  if (mediaList?.length !== 2 || mediaList.some((photo) => !photo)) throw refuse("请上传两张照片");
  return mediaList;
};

export const handlers = [
  on($baseUrl.getBodyPictureById).forMember(({ member, data }) => {
    if (!data.id) return photos(member).at(-1) ?? null;
    return photos(member).find(({ id }) => id === data.id) ?? null;
  }),

  on($baseUrl.addPhotoBefore).forMember(({ member, data }) => {
    // Checked before the push, so a refused pair leaves the list as it was.
    const mediaList = requirePair(data.mediaList);
    photos(member).push({ id: randomUUID(), dateStr: dayText(dayjs()), mediaList });
  }),

  on($baseUrl.updateBodyPicture).forMember(({ member, data }) => {
    const own = photos(member).find(({ id }) => id === data.id);
    if (!own) throw refuse("体型照不存在");
    // Only the photos change; id and date stay. A refusal is thrown before the assignment.
    own.mediaList = requirePair(data.mediaList);
  }),

  on($baseUrl.getBodyShapeRecord).forMember(({ member, data }) =>
    historyPage(photos(member), ({ dateStr }) => dateStr, data),
  ),
];
