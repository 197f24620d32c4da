/** A recommendation id, `rmdId`, names who shared what; it travels with every shared card and link. */
export interface ShareRelationRequest {
  objectId?: string;
  type?: string;
  isCreateQRCode: boolean;
}

/** What a shared link leads to. */
export interface SharedPage {
  /** Page path with its query. */
  fullPath: string;
  instId: string;
  /** Who shared it. */
  userId: string;
}

/** A completed share, told by its relation or by what was shared. */
export type ShareCount = { rmdId: string } | { objectId: string };

export type PosterTplType = "ShareGrowthDiary" | "ShareDietitian" | "ShareApp" | "ShareSuccessCase";

export interface PosterText {
  textInput?: string;
}

export interface PosterImage {
  imagePathInput?: string;
}

/** A poster template. The app fills the layers that it has; the server composes the picture. */
export interface PosterTpl {
  id: string;
  /** Preview, shown until the poster is composed. */
  posterUrl: string;
  title?: PosterText;
  desc?: PosterText;
  img1?: PosterImage;
  img2?: PosterImage;
  img3?: PosterImage;
  img4?: PosterImage;
  /** The composed poster; kept by the app. */
  sharePosterPath?: string;
}

export interface PosterRequest {
  rmdId: string;
  posterId: string;
  userId?: string;
  posterList: PosterTpl[];
}
