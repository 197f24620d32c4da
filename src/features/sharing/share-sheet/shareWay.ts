import {
  saveAndCount,
  sharePicture,
  type CountedBy,
  type ShareScene,
} from "@/features/sharing/sharing";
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

interface PosterInput {
  /** Gives the poster at the tap; undefined when it can't be had. */
  compose: () => Promise<string | undefined> | string | undefined;
  by: CountedBy;
  /** Explains what the album lacks of permissions. */
  checkAlbum?: () => void;
}

/** What can be done with a poster. */
export function posterWays({ compose, by, checkAlbum }: PosterInput): ShareWay[] {
  const withPoster = (act: (poster: string) => unknown) => async () => {
    const poster = await compose();
    if (poster) await act(poster);
  };
  const sendTo = (scene: ShareScene) => withPoster((poster) => sharePicture(scene, poster, by));
  const save = withPoster((poster) => {
    checkAlbum?.();
    return saveAndCount(poster, by);
  });
  return [
    way("微信", "poster-share-wx", sendTo("WXSceneSession")),
    way("朋友圈", "poster-share-friend", sendTo("WXSceneTimeline")),
    way("保存", "poster-share-save", save),
  ];
}
