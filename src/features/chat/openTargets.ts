import { $utils } from "@/common/ults";
import { encodeQuery } from "@/platform/pages";
import { phone } from "@/platform/phone";
import type { ReplyChatLog } from "@/types/chat";

const documents = ["word", "ppt", "pdf", "excel"];

export const openLink = (url: string) =>
  $utils.pathRouter({ url: `/pages/chat/web-view/web-view?url=${url}` });

/** Documents in the phone's own viewer, all else as a web page. */
export function openFile(url: string) {
  if (!documents.includes($utils.initFiletype(url))) openLink(url);
  else void $utils.openFile(url).catch(() => {});
}

/** The path of a card's page. A key task leads back to the conversation. */
export function cardPath(msg: string, chatTableId: string): string {
  const path = msg.startsWith("/") ? msg : `/${msg}`;
  if (!path.includes("/key-point/key-point-details")) return path;
  const origin = encodeQuery(`/pages/chat/index/index?chatTableId=${chatTableId}`);
  return `${path}${path.includes("?") ? "&" : "?"}originPath=${origin}`;
}

export const openCard = (msg: string, chatTableId: string) =>
  $utils.pathRouter({ url: cardPath(msg, chatTableId) });

type Place = Pick<ReplyChatLog, "msg" | "title" | "latitude" | "longitude">;

export function openPlace({ msg, title = "", latitude, longitude }: Place) {
  phone.location.showPlace({
    latitude: Number(latitude),
    longitude: Number(longitude),
    name: title,
    address: msg,
  });
}
