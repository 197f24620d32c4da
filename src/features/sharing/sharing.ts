import { watch } from "vue";
import { CANCELLED, phone, PhoneFailure, type ShareContent } from "@/platform/phone";
import { envConfig } from "@/settings/envConfig";
import { isSignedIn } from "@/settings/storage";
import { useUserStore } from "@/store";
import { $utils } from "@/common/ults";

/** A chat, or the timeline that all friends see. */
export type ShareScene = "WXSceneSession" | "WXSceneTimeline";

/** Under what a share is counted: its relation id, else the one in a path. */
export interface CountedBy {
  rmdId?: string;
  path?: string;
}

/** Counts a share that the chat app has no part in. */
export const countShare = ({ rmdId, path }: CountedBy) => $utils.uniPlusShareCount(rmdId, path);

/** Hands something to the chat app, and counts that, whatever the user does with it there. */
export async function shareAndCount(
  scene: ShareScene,
  content: ShareContent,
  by: CountedBy,
  onFailure?: (reason: string) => void,
): Promise<"sent" | "cancelled" | "failed"> {
  try {
    await phone.chatProvider.share({ scene, content });
    return "sent";
  } catch (failure) {
    if (failure instanceof PhoneFailure && failure.code === CANCELLED) return "cancelled";
    onFailure?.(failure instanceof Error ? failure.message : String(failure));
    return "failed";
  } finally {
    countShare(by);
  }
}

/** Has the picture ready that a tap would share now. */
export const prepareSharing = (picture: () => string | false | undefined) =>
  watch(picture, (imageUrl) => imageUrl && phone.chatProvider.prepare(imageUrl), {
    immediate: true,
  });

export const sharePicture = (scene: ShareScene, imageUrl: string, by: CountedBy) =>
  shareAndCount(scene, { kind: "image", imageUrl }, by);

/** What is shared names who shares it: that is on its way, or a visitor must sign in first. */
export function explainMissingRelation() {
  if (isSignedIn()) $utils.showToast("获取分享信息中...");
  else useUserStore().LOGIN_TIP(true);
}

/** Saves a picture that was made for sharing to the album. */
export function saveAndCount(imageUrl: string, by: CountedBy) {
  countShare(by);
  return $utils.saveNetImage(imageUrl);
}

/** For a card without a cover, and for one whose cover the chat app doesn't take. */
export const reserveCover = `${envConfig.imgUrl}share-weapp-cover-reserve.png`;

interface ShareCard {
  title: string;
  /** Page that the card opens. */
  path: string;
  cover?: string | null;
}

export const cardContent = ({ title, path, cover }: ShareCard): ShareContent => ({
  kind: "miniProgram",
  title,
  imageUrl: cover || reserveCover,
  miniProgram: {
    id: envConfig.weAppMpId,
    path,
    type: envConfig.env === 0 ? 2 : 0,
    webUrl: envConfig.webSite,
  },
});

/**
 * Sends the cards of one share button. One that fails is sent again with the reserve cover, and so
 * are all after it.
 */
export function cardSender(beforeSending = () => {}) {
  let usesReserve = false;

  return async function send(card: ShareCard, by: CountedBy): Promise<void> {
    beforeSending();
    const content = cardContent(usesReserve ? { ...card, cover: reserveCover } : card);
    if ((await shareAndCount("WXSceneSession", content, by)) !== "failed") return;
    if (usesReserve) {
      $utils.showToast("分享卡片发生错误请重试！");
      return;
    }
    usesReserve = true;
    await send(card, by);
  };
}

/** A web address, or a path of the H5 site, as it is shared: with the relation id. */
export function sharedLink(url: string, rmdId: string): string {
  const address = /^https?:\/\//.test(url) ? url : envConfig.h5Url() + url;
  return `${address}${url.includes("?") ? "&" : "?"}rmdId=${rmdId}`;
}
