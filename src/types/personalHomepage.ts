import type { MaterialItem } from "./dynamic";
import type { UserObject } from "./userObject";

/** A member as others see her. */
export interface PersonalHomepage {
  isMyself: boolean;
  nickName: string;
  imagePath: string;
  bgImagePath?: string | null;
  /** What she has lost, kg. */
  totalDiffWeight: number | null;
  totalPoint: number | null;
  favourCount: number | null;
  desc?: string | null;
  /** The newest of her album. */
  albumImageList: { media: CoveredMedium | null }[] | null;
}

/** 2 is a video here, whose still stands in `coverImagePath`. */
export type CoveredMedium = MaterialItem & { coverImagePath?: string | null };

/** A picture or a video of an album, with the post to which it belongs. */
export interface AlbumEntry extends UserObject {
  /** Of the post. */
  id: string;
  ownerId: string;
  /** Its `showOrder` counts through the whole album. */
  media: CoveredMedium;
  title: string | null;
  content: string | null;
  date: string;
  browseCount: number;
  replyCount: number;
  likeCount: number;
  isFavour: boolean;
}

export interface AlbumDay {
  date: string;
  list: AlbumEntry[];
}

export interface AlbumPage {
  /** Entries of this page: 0 after the last one. */
  count: number;
  list: AlbumDay[] | null;
}

export interface AlbumQuery {
  /** Empty for one's own. */
  ownerId: string;
  visitorId: string;
  pageIndex: number;
  pageSize: number;
}

/** Asks for the neighbours of an entry. */
export interface AlbumDirectionQuery {
  ownerId: string;
  visitorId: null;
  /** "down" counts the entry itself as the first. */
  pageIndex: 1 | 2;
  upPageIndex: 0;
  downPageIndex: 1;
  pageSize: 1;
  mediaId: string;
  queryDirection: AlbumDirection;
  upHasMore: boolean;
  downHasMore: boolean;
  /** The `showOrder` of the entry. */
  mediaShowOrder: number;
}

export type AlbumDirection = "up" | "down";
