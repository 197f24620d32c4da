/*
 * Answers a member's request for help with a scale that won't connect by sending a fixed list of
 * titled steps, the same for every member.
 */
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../../api";

/**
 * `videoPath` may be an empty string, a path or null, so whoever shows a section must cope with
 * all three.
 */
const sections = [
  {
    title: "一、先检查手机",
    content: [
      "1. 打开手机的蓝牙和定位，并允许本应用使用它们。",
      "2. 关闭其他正在连接体脂秤的应用，再回到上称页面。",
      "3. 手机离体脂秤不超过3米，中间不要隔墙。",
    ],
    videoPath: "",
  },
  {
    title: "二、再检查体脂秤",
    content: [
      "1. 把秤放在平整的硬地面上，不要放在地毯上。",
      "2. 光脚站上去，等秤面上的数字停止闪动。",
      "3. 秤面不亮或显示“Lo”时，请更换电池。",
    ],
    videoPath: "/up/duvize/Video/scale-help.mp4",
  },
  {
    title: "三、还是不行",
    content: ["重启手机蓝牙后再试一次，或者先手动录入体重，不影响今天的打卡。"],
    videoPath: null,
  },
];

export const handlers = [
  on($baseUrl.blueToothErrorMsg).forMember(() => ({ configList: sections })),
];
