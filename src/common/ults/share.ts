import { $baseUrl, $http, silent } from "@/api";
import { phone, type ShareContent } from "@/platform/phone";
import { envConfig } from "@/settings/envConfig";
import { findRmdId } from "../rmdId";

/** Counts a share by the first that isn't empty: its relation id, its path, what was shared. */
export function uniPlusShareCount(rmdId = "", path = "", objectId = "") {
  const relation = rmdId || findRmdId(path);
  const share = relation ? { rmdId: relation } : !path && objectId ? { objectId } : undefined;
  if (share) void $http(silent($baseUrl.userCenter_recommendApp_plusShareCount), share);
}

/** Sets a parameter that the address already names; without any query, adds it. */
export function montageUrlParam(address: string, key: string, value: string): string {
  if (!address || !key || !value) return address;
  const mark = address.indexOf("?");
  if (mark < 0) return `${address}?${key}=${value}`;
  const pairs = address
    .slice(mark + 1)
    .split("&")
    .map((pair) => (pair.startsWith(`${key}=`) ? `${key}=${value}` : pair));
  return `${address.slice(0, mark)}?${pairs.join("&")}`;
}

interface ShareCard {
  scene?: "WXSceneSession" | "WXSceneTimeline";
  title?: string;
  imageUrl?: string;
  miniProgram: {
    /** Page that the card opens. */
    path: string;
    /** This app's page for the same, if it has another path. */
    appPath?: string;
    /** 0 released, 1 in test, 2 preview. */
    type?: 0 | 1 | 2;
  };
}

/** Shares a card that opens the mini-program; rejects when the user doesn't share it. */
export function share({
  scene = "WXSceneSession",
  title = "Tarvina",
  imageUrl = `${envConfig.imgUrl}logo-wx.png`,
  miniProgram: { type = 0, ...page },
}: ShareCard) {
  const content: ShareContent = {
    kind: "miniProgram",
    title,
    imageUrl,
    miniProgram: {
      id: envConfig.cardMpId,
      ...page,
      type,
      webUrl: `${envConfig.imgUrl}logo-wx.png`,
    },
  };
  return phone.chatProvider.share({ scene, content });
}
