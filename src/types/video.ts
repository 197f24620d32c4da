/** A short video, as lists give it. */
export interface Media {
  id: string;
  name: string;
  /** The video file. */
  content: string;
  /** Cover of its shares. */
  poster: string | null;
  likeCount: number;
  isLike: boolean;
  replyCount: number;
  collectCount: number;
  isCollect: boolean;
  forwardCount: number;
  /** When set, it can be shared as a mini-program card. */
  vid?: string | null;
  /** The server can make a poster for it. */
  hasPosterTpl?: boolean | null;
  /** How often the viewer has watched it to its end. */
  finishWatchCount?: number | null;
  advertisement?: CouponCard | ProductCard | null;
  /** The viewer has closed that card; kept by the app. */
  isHideAdv?: boolean;
}

export interface CouponCard {
  type: "coupon";
  /** Of the coupon. */
  objectId: string;
  /** Yuan. */
  money: number;
  /** 1: the viewer holds it already. */
  useStatus: number;
  /** The product that it belongs to. */
  relatedObjectId: string;
}

export interface ProductCard {
  type: "product";
  name: string;
  poster: string;
  /** A page of the app, or a web address. */
  link: string;
}

export interface MediaQuery {
  /** 0 the app. */
  platformType: 0;
  /** The video to begin with. */
  objectId?: string;
  pageIndex: number;
  pageSize: number;
  /** 0 all videos, 1 those that the viewer has collected. */
  type: 0 | 1;
  keyword?: string;
}

/** One counted event of a video: 0 played, 1 watched to its end, 2 shared. */
export interface MediaStatistic {
  id: string;
  type: 0 | 1 | 2;
}

export interface CollectRequest {
  objectId: string;
  objectType: "Media";
  imagePath: string;
}

export interface CollectedVideo {
  id: string;
  imagePath: string;
  isLike: boolean;
  likeCount: number;
}
