/** A picture of a banner, and where a tap on it leads. */
export interface Slide {
  imagePath: string;
  /** 0 nowhere, 1 a page of the app or a web address, 2 a web address. */
  skipWay?: number | null;
  path?: string | null;
  name?: string | null;
  /** Whom it shows. */
  userObjectImagePath?: string | null;
  userObjectNickName?: string | null;
  createTime?: string | null;
}

export interface SlideRequest {
  /** The banner's place in the app. */
  type: "Cooperation" | "GrowthDiaryHomepage" | "InformCentre" | "PointMall";
}
