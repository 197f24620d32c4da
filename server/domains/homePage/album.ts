/*
 * Builds an album from a person's posts, with one entry for each picture or video the reader may
 * see. Entries are numbered across the whole album by `showOrder`. One handler pages through them
 * grouped by day, the other steps from one entry to its neighbours by that number.
 */
import { $baseUrl } from "@/api/baseUrl";
import { videoStill } from "@/common/ossAddress";
import type { AlbumDay, AlbumEntry } from "@/types/personalHomepage";
import { on } from "../../api";
import { pageOf } from "../../lists";
import { isVisible, posts, shownPost } from "../community/posts";
import type { Member } from "../members";

/** What somebody has published with pictures and videos, the newest first, as far as one may see it. */
export const albumOf = (ownerId: string, reader: Member): AlbumEntry[] =>
  posts()
    .filter((post) => post.authorId === ownerId && isVisible(post, reader))
    .flatMap((post) => {
      const { mediaList, ownerName, ownerImagePath, ownerUserType, ...shown } = shownPost(
        post,
        reader,
      );
      // Items of type 2 get no entry of their own, but the first one's `materialUrl` stands in
      // when the post's content is empty.
      const { id, title, content, browseCount, replyCount, likeCount, isFavour } = shown;
      return (mediaList ?? [])
        .filter(({ materialType }) => materialType !== 2)
        .map((media) => ({
          ...{ id, ownerId, browseCount, replyCount, likeCount, isFavour },
          title: title ?? null,
          content:
            content || (mediaList?.find((text) => text.materialType === 2)?.materialUrl ?? null),
          date: post.at.format("YYYY-MM-DD"),
          media: {
            ...media,
            coverImagePath: media.materialType === 0 ? videoStill(media.materialUrl) : "",
          },
          userObjectId: ownerId,
          userObjectNickName: ownerName,
          userObjectImagePath: ownerImagePath,
          userObjectType: ownerUserType,
        }));
    })
    .map((entry, showOrder) => ({ ...entry, media: { ...entry.media, showOrder } }));

/**
 * Compares with the last day only, so entries of one date must stand together; otherwise that date
 * would appear twice.
 */
function byDay(entries: AlbumEntry[]): AlbumDay[] {
  const days: AlbumDay[] = [];
  for (const entry of entries) {
    const last = days.at(-1);
    if (last?.date === entry.date) last.list.push(entry);
    else days.push({ date: entry.date, list: [entry] });
  }
  return days;
}

export const handlers = [
  on($baseUrl.userCenter_personalHomepage_selectAlbumByPage).forMember(({ member, data }) => {
    // Paging comes before grouping, so a day can continue on the next page, and `count` is the
    // number of entries on this page, not of days.
    const { list } = pageOf(
      albumOf(data.ownerId || member.id, member),
      data.pageIndex,
      data.pageSize,
    );
    return { count: list.length, list: byDay(list) };
  }),

  on($baseUrl.userCenter_personalHomepage_selectAlbumByPageByDirection).forMember(
    ({ member, data }) => {
      const album = albumOf(data.ownerId || member.id, member);
      const anchor = Number(data.mediaShowOrder) || 0;
      // Going down, page 1 is the anchor itself; going up, it is the entry before. From anchor 5,
      // "down" gives 5, 6, 7 and any other direction 4, 3, 2.
      const steps = data.pageIndex - (data.queryDirection === "down" ? 1 : 0);
      const wanted = data.queryDirection === "down" ? anchor + steps : anchor - steps;
      // Yields one entry at most, and an empty list once the place lies outside the album.
      return album.filter((_, place) => place === wanted);
    },
  ),
];
