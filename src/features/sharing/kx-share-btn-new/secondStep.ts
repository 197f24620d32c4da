import { clearOssPathTo } from "@/common/ossAddress";
import {
  countShare,
  reserveCover,
  saveAndCount,
  shareAndCount,
  sharePicture,
  type CountedBy,
  type ShareScene,
} from "@/features/sharing/sharing";
import { $utils } from "@/common/ults";
import { phone } from "@/platform/phone";
import { envConfig } from "@/settings/envConfig";
import { way, type ShareWay } from "../share-sheet/shareWay";
import { logScene, logShare } from "./shareLog";

const BRAND = "|Tarvina减脂";

const copy = (text: string, onCopied: () => void) => void phone.copyText(text).then(onCopied);

interface PosterStep {
  title: string;
  by: CountedBy;
  /** The selected poster; undefined when it can't be had. */
  compose: () => Promise<string | undefined>;
  /** Explains what the album lacks of permissions. */
  checkAlbum: () => void;
}

export function posterStepWays({ title, by, compose, checkAlbum }: PosterStep): ShareWay[] {
  const send = (scene: ShareScene) => async () => {
    const poster = await compose();
    if (!poster) return;
    if (title) copy(title + BRAND, () => $utils.showToast("复制文案成功！", "none", 4000));
    logScene(scene);
    await sharePicture(scene, poster, by);
  };
  const save = async () => {
    const poster = await compose();
    if (!poster) return;
    checkAlbum();
    logShare("Touch", "保存分享海报（按钮）");
    await saveAndCount(poster, by);
  };
  return [
    way("微信好友", "poster-share-wx", send("WXSceneSession")),
    way("朋友圈", "poster-share-friend", send("WXSceneTimeline")),
    way("保存", "poster-share-save", save),
  ];
}

interface LinkStep {
  title: string;
  href: string;
  summary: string;
  cover?: string | null;
  by: CountedBy;
  onCopied: () => void;
}

export function linkStepWays({ title, href, summary, cover, by, onCopied }: LinkStep): ShareWay[] {
  const imageUrl = clearOssPathTo(cover || reserveCover, 100, 100);
  const send = (scene: ShareScene, title: string) => () => {
    logScene(scene);
    return shareAndCount(scene, { kind: "webPage", href, title, summary, imageUrl }, by);
  };
  const copyLink = () => {
    logShare("Touch", "复制链接（按钮）");
    copy(href, () => {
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
