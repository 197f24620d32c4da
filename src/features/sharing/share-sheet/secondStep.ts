import {
  countShare,
  saveAndCount,
  shareAndCount,
  sharePicture,
  type CountedBy,
  type ShareScene,
} from "@/features/sharing/sharing";
import { $utils } from "@/common/ults";
import { phone } from "@/platform/phone";
import { envConfig } from "@/settings/envConfig";
import { way, type ShareWay } from "./shareWay";

export const BRAND = "|Tarvina减脂";

interface Step<Target> {
  by: CountedBy;
  /** Told before the share goes there: to log it, or to count it. */
  note: (target: Target) => void;
}

interface PosterStep extends Step<ShareScene | "album"> {
  /** The selected poster; undefined when it can't be had. */
  compose: () => Promise<string | undefined> | string;
  /** Explains what the album lacks of permissions. */
  checkAlbum: () => void;
}

/** Where a poster can go. */
export function posterStepWays({ by, note, compose, checkAlbum }: PosterStep): ShareWay[] {
  const send = (scene: ShareScene) => async () => {
    const poster = await compose();
    if (!poster) return;
    note(scene);
    await sharePicture(scene, poster, by);
  };
  const save = async () => {
    const poster = await compose();
    if (!poster) return;
    checkAlbum();
    note("album");
    await saveAndCount(poster, by);
  };
  return [
    way("微信好友", "poster-share-wx", send("WXSceneSession")),
    way("朋友圈", "poster-share-friend", send("WXSceneTimeline")),
    way("保存", "poster-share-save", save),
  ];
}

interface LinkStep extends Step<ShareScene | "clipboard"> {
  title: string;
  href: string;
  summary: string;
  coverFor: (scene: ShareScene) => string | undefined;
  onCopied: () => void;
}

/** Where a web link can go. */
export function linkStepWays({ by, note, title, href, ...step }: LinkStep): ShareWay[] {
  const { summary, coverFor, onCopied } = step;
  const send = (scene: ShareScene, title: string) => () => {
    note(scene);
    const imageUrl = coverFor(scene);
    return shareAndCount(scene, { kind: "webPage", href, title, summary, imageUrl }, by);
  };
  const copyLink = () => {
    note("clipboard");
    void phone.copyText(href).then(() => {
      $utils.showToast("复制成功！");
      countShare(by);
      onCopied();
    });
  };
  return [
    way("微信好友", "poster-share-wx", send("WXSceneSession", title)),
    way("朋友圈", "poster-share-friend", send("WXSceneTimeline", title + BRAND)),
    { label: "复制链接", icon: `${envConfig.imgUrlJava}share-copy-url1.png`, run: copyLink },
  ];
}
