/*
 * Answers what the app shows around the conversations before one is opened: their list, the
 * floating window, unread marks, the membership type and where a consultation leads. The answers
 * are worked out per request from the member and her groups, with no summary kept beside them.
 * What the handlers change themselves is the groups' unread counts and the journal.
 */
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../../api";
import { journal } from "../../journal";
import { coachOf, findGroup, pictureOf, summary } from "./groups";
import { groupsOf } from "./seeds";

export const handlers = [
  on($baseUrl.selectUserChatTable).forMember(({ member }) =>
    groupsOf(member).map((group) => {
      const { id, name, status, unread, log } = group;
      // An empty log leaves `last` undefined, and the line then shows an empty text and time.
      const last = log.at(-1);
      return {
        chatTableId: id,
        chatTableName: name,
        chatTableImagePath: pictureOf(group),
        dietitianOnLineStatus: status ? 1 : 0,
        dietitianOnLineStatusStr: status,
        msg: last ? summary(last) : "",
        chatTableShowTime: last?.sendMsgTime ?? "",
        unreadCount: unread,
      };
    }),
  ),

  on($baseUrl.selectAppFloatingWindow).forMember(({ member }) => {
    // The main conversation comes first in the list. A member without a dietitian has no groups,
    // and gets null.
    const main = groupsOf(member)[0];
    if (!main) return null;
    return {
      chatTableId: main.id,
      type: 0,
      name: coachOf(main).name,
      imagePath: pictureOf(main),
      unreadCount: main.unread,
    };
  }),

  on($baseUrl.selectUserIsExistUnread).forMember(({ member }) =>
    groupsOf(member).some(({ unread }) => unread > 0),
  ),

  on($baseUrl.appUpdateChatLogAllReadStatus).forMember(({ member, data }) => {
    const ids: string[] = JSON.parse(data.chatTableIdList);
    // `map` looks up the whole list of ids before the loop writes anything, so one unknown id
    // refuses the request with no count changed.
    for (const group of ids.map((id) => findGroup(groupsOf(member), id))) group.unread = 0;
  }),

  on($baseUrl.selectUserVipTypeInfo).forMember(({ member }) => ({ vipType: member.vipType })),

  /** Pre-sales advice is given in WeCom, coaching in the app; who has several chats picks one. */
  on($baseUrl.getQYWXCustomerServiceInfo).forMember(({ member }) => {
    const groups = groupsOf(member);
    // With one conversation or none the app's chat is named directly; with three, as for type 5,
    // the empty value leaves the choice open. Type 1 overrides both.
    const inApp = groups.length > 1 ? "" : "AppChatUI";
    return {
      redirectChatType: member.vipType === 1 ? "QYWXCustomerService" : inApp,
      qywxCorpId: "ww0123456789abcdef",
      qywxUrl: "https://work.weixin.example/kfid/tarvina",
      chatTableId: groups[0]?.id ?? "",
    };
  }),

  on($baseUrl.rewardRecommendConsultAndBoundAgent).forMember(({ member }) => {
    journal().push({ kind: "consult", userId: member.id });
  }),
];
