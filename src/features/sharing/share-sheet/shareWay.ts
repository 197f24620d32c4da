import { saveAndCount, sharePicture, type CountedBy } from "@/features/sharing/sharing";
import { envConfig } from "@/settings/envConfig";

export interface ShareWay {
  label: string;
  icon: string;
  run: () => unknown;
}

/** A way whose icon lies in the app's picture folder. */
export const way = (label: string, icon: string, run: ShareWay["run"]): ShareWay => ({
  label,
  icon: `${envConfig.imgUrl}${icon}.png`,
  run,
});

/** What can be done with a poster that is ready. */
export const posterWays = (poster: string | undefined, by: CountedBy): ShareWay[] => [
  way("微信", "poster-share-wx", () => poster && sharePicture("WXSceneSession", poster, by)),
  way("朋友圈", "poster-share-friend", () => poster && sharePicture("WXSceneTimeline", poster, by)),
  way("保存", "poster-share-save", () => poster && saveAndCount(poster, by)),
];
