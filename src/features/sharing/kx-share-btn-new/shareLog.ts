import { $utils } from "@/common/ults";
import type { BdLogEntry } from "@/types/bdLog";

export const logShare = (type: BdLogEntry["type"], typeText: string) =>
  $utils.bdLog({
    regionList: ["share"],
    regionNameList: ["分享"],
    requestWay: 0,
    type,
    typeText,
  });

const buttons = {
  WXSceneSession: "分享微信好友（按钮）",
  WXSceneTimeline: "分享朋友圈（按钮）",
  album: "保存分享海报（按钮）",
  clipboard: "复制链接（按钮）",
};
export const logTarget = (target: keyof typeof buttons) => logShare("Touch", buttons[target]);
