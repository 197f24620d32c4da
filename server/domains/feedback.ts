/*
 * Keeps a list of feedback tickets for each member and lets the member read, open, confirm and
 * extend them. `ticketOf` looks a ticket up in that list and the handlers change it in place. The
 * status decides what is allowed: 1 takes the member's verdict, which moves the ticket to 9 or
 * back to 0, and only 0 takes further log entries.
 */
import { randomUUID } from "node:crypto";
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { Feedback, FeedbackLogItem, FeedbackMedia } from "@/types/feedback";
import { on } from "../api";
import { each } from "../records";
import { refuse } from "../refusal";
import { uploadedPath } from "../uploads";
import type { Member } from "./members";

const statusTexts: Record<Feedback["feedBackStatus"], string> = {
  0: "跟进中",
  1: "已回复",
  9: "已解决",
};

/**
 * Seeded times keep the present time of day and just move the date back; 0 gives the current
 * moment.
 */
const timeText = (daysAgo = 0) => dayjs().subtract(daysAgo, "day").format("YYYY-MM-DD HH:mm:ss");
const picture = (name: string): FeedbackMedia => ({
  type: "image",
  filePath: `/up/ridicule/${name}.png`,
});
const video = (name: string): FeedbackMedia => ({
  type: "video",
  filePath: `/up/ridicule/${name}.mp4`,
});

const entry = (
  isAdmin: boolean,
  daysAgo: number,
  desc: string,
  mediaList: FeedbackMedia[] = [],
): FeedbackLogItem => ({
  id: randomUUID(),
  isAdmin,
  desc,
  createTime: timeText(daysAgo),
  mediaList,
});

const ticket = (
  feedBackStatus: Feedback["feedBackStatus"],
  daysAgo: number,
  [descType, desc]: [string, string],
  mediaList: FeedbackMedia[] = [],
  logItems: FeedbackLogItem[] = [],
): Feedback => ({
  id: randomUUID(),
  descType,
  desc,
  createTime: timeText(daysAgo),
  mediaList,
  feedBackStatus,
  feedBackStatusStr: statusTexts[feedBackStatus],
  logItems,
});

/** Newest first. */
const tickets = each(({ vipType }: Member): Feedback[] => {
  // Members with another `vipType` start with an empty list and can still add tickets to it.
  if (vipType !== 4) return [];
  return [
    ticket(0, 1, ["优化建议", "希望喝水提醒可以在周末晚一点开始。"]),
    ticket(
      1,
      6,
      ["功能问题", "上称之后体重曲线没有更新，重新打开才看到。\n附上录屏和截图。"],
      [picture("screen-curve"), video("screen-recording")],
      [
        entry(true, 5, "您好，请问您使用的是哪一款体脂秤？"),
        entry(false, 5, "随工具箱寄来的那一款，白色的。"),
        entry(true, 4, "收到，我们复现了这个问题，正在修复。", [picture("screen-fix")]),
        entry(true, 2, "新版本已修复，更新方法见视频。请确认是否解决。", [video("how-to-update")]),
      ],
    ),
    ticket(
      9,
      30,
      ["内容更正", "餐单里把“藜麦”写成了“黎麦”。"],
      [],
      [entry(true, 29, "感谢指正，已经改好了。")],
    ),
  ];
});

/**
 * Searches the member's own tickets only, so the id of somebody else's ticket is refused just like
 * an unknown one.
 */
function ticketOf(member: Member, id: string): Feedback {
  const found = tickets(member).find((own) => own.id === id);
  if (!found) throw refuse("该反馈不存在");
  return found;
}

/**
 * The text is stored beside the status, not derived on reading, so both have to change together.
 */
function setStatus(found: Feedback, status: Feedback["feedBackStatus"]) {
  found.feedBackStatus = status;
  found.feedBackStatusStr = statusTexts[status];
}

export const handlers = [
  on($baseUrl.getFeedBack).forMember(({ member }) => tickets(member)),

  on($baseUrl.getFeedbackById).forMember(({ member, data }) => ticketOf(member, data.id)),

  on($baseUrl.saveFeedBack).forMember(({ member, data }) => {
    if (!data.descType || !data.desc) throw refuse("反馈内容不能为空");
    const mediaList = data.mediaList.map(({ filePath, type }) => ({
      filePath: uploadedPath(filePath, "up/ridicule/"),
      type,
    }));
    // Checked before the ticket is created, so a refused request leaves the list as it was. Eight
    // files pass, nine do not.
    if (mediaList.length > 8) throw refuse("最多上传8个文件");
    // Adding at the front keeps the list newest first. The ticket starts with status 0 and an
    // empty log.
    tickets(member).unshift(ticket(0, 0, [data.descType, data.desc], mediaList));
  }),

  on($baseUrl.updateFeedBackLog).forMember(({ member, data }) => {
    const found = ticketOf(member, data.feedbackId);
    if (found.feedBackStatus !== 1) throw refuse("该反馈暂无待确认的回复");
    // Only the text "1" settles the ticket; any other value, or none, sends it back to 0, where
    // the member can add log entries again.
    setStatus(found, data.index === "1" ? 9 : 0);
  }),

  on($baseUrl.saveFeedBackLogItem).forMember(({ member, data }) => {
    const found = ticketOf(member, data.feedbackId);
    if (found.feedBackStatus !== 0) throw refuse("该反馈已不能补充描述");
    const added = entry(false, 0, data.desc);
    // The log runs oldest first, so the entry goes to the end; a ticket without a log gets one
    // here.
    found.logItems = [...(found.logItems ?? []), added];
    return added.id;
  }),
];
