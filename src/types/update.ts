/** Body of the version query and of the download report. */
export interface VersionQuery {
  platform: 0;
  /** 1 iOS, 0 any other. */
  systemType: 0 | 1;
  /** Push client id of the phone. */
  unique: string;
  version: string;
}

/** What the server offers to an installed version. */
export interface NewVersionData {
  /** 2 nothing, 0 hot-update packages, any other an install package. */
  updateType: number;
  items?: { url: string; version: string }[];
  installApk?: {
    url: string;
    version: string;
    /** 1: `url` is opened outside the app instead of downloaded. */
    skipType: number;
  };
  text?: string;
  /** The user can't put it off. */
  isCoerceUpdate?: boolean;
}
