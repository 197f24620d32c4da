import type { SignName } from "@/components/sys-icon/signNames";
import { videoStill } from "@/common/ossAddress";
import type { ReplyChatLog } from "@/types/chat";

interface QuoteLook {
  sign?: SignName;
  words?: string;
  picture?: string;
}

/** What stands for a quoted message that is no text. */
export function quoteLook(quoted: ReplyChatLog): QuoteLook {
  const { type, msg, title: words, coverImage: picture, playBackTime } = quoted;
  switch (type) {
    case "image":
      return { picture: msg };
    case "video":
      return { picture: videoStill(msg, 7000) };
    case "file":
      return { sign: "file-text", words };
    case "href":
    case "appCard":
      return { sign: "link", words, picture };
    case "location":
      return { sign: "map-pin", words };
    case "voice":
      return { sign: "volume-2", words: `${playBackTime || ""}′′` };
    default:
      return {};
  }
}
