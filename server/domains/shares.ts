/*
 * Gives a member an id for the thing she shares, and later turns that id back into the page to
 * open, the sharer and her institution. All members' relations are in one list: relationOf looks
 * there first and adds what it doesn't find, and bindRmdId reads from it. When a signed-in member
 * opens a card, the sharer may also be rewarded, at most once per newcomer, since the newcomer's
 * referrerId records it.
 */
import { randomUUID } from "node:crypto";
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../api";
import { journal } from "../journal";
import { shared } from "../records";
import { refuse } from "../refusal";
import { isBmiTool, shareRecord } from "./bmi/records";
import { FRIEND_BEANS } from "./coinGuides";
import { earnCoins } from "./coins";
import { findMember, homeInstId, type Member } from "./members";
import { tellOfFriend } from "./messageCenter";

/** Who shared what. Its id travels with every shared card, link and poster. */
interface ShareRelation {
  id: string;
  userId: string;
  objectId: string;
  type: string;
  /**
   * Taken from the sharer when the relation is made, and handed to whoever opens the card. It
   * isn't updated if the sharer's own instId changes later.
   */
  instId: string;
}

/** The page that shows a shared object. */
const pages: Record<string, string> = {
  DynamicDetails: "/pages/find/dynamic-details/dynamic-details?id=",
  DietitianDetails: "/pages/my/dietitian-edit/dietitian-edit?id=",
  CaseShare: "/pages/find/case-detail/case-detail?caseId=",
  Media: "/pages/find/find?id=",
  Survey: "/pages/home/new-common-questionnaire/new-common-questionnaire?surveyId=",
  Product: "/pages/home/product-details/product-details?id=",
  ProductPointShare: "/pages/home/bean-product-detail/bean-product-detail?id=",
  BMICalculate: "/pages/my/bmi-calculate/bmi-calculate?id=",
  Professional: "/pages/my/bmi-professional-alculator/bmi-professional-alculator?id=",
};

/**
 * Relations with fixed ids that exist from the start. "User" has no entry in pages, so "home"
 * opens as /pages/example/index?rmdId=home.
 */
const relations = shared((): ShareRelation[] => [
  { id: "home", userId: "1004", objectId: "1004", type: "User", instId: homeInstId },
  { id: "elsewhere", userId: "9001", objectId: "9001", type: "User", instId: "2" },
  { id: "survey", userId: "1007", objectId: "survey-1", type: "Survey", instId: homeInstId },
]);

/** Who shared this thing under the id; empty when nobody did. */
export const sharerOf = (id: string, objectId: string): string =>
  relations().find((relation) => relation.id === id && relation.objectId === objectId)?.userId ??
  "";

/**
 * An unknown id gives false, just like an id that belongs to another member.
 */
export const isOwnRelation = (member: Member, id: string) =>
  relations().some((relation) => relation.id === id && relation.userId === member.id);

/**
 * Sharing the same thing again returns the same id, so cards sent earlier and later lead to one
 * relation. A new one is made when member, object or type differs.
 */
export function relationOf(member: Member, objectId: string, type: string): ShareRelation {
  const known = relations().find(
    (relation) =>
      relation.userId === member.id && relation.objectId === objectId && relation.type === type,
  );
  if (known) return known;
  const made = { id: randomUUID(), userId: member.id, objectId, type, instId: member.instId };
  relations().push(made);
  return made;
}

/** She has an account since she got the card; whose card she opens first is rewarded. */
function thank(sharer: Member | undefined, newcomer: Member) {
  // diff cuts off to whole hours: 23 hours 59 minutes counts as 23 and is still new, a full 24
  // hours is not.
  const isNew = dayjs().diff(newcomer.createdAt, "hour") < 24;
  // A sharer who wasn't found ends here too. As her account must be older than the newcomer's,
  // nobody is rewarded for opening her own card.
  if (!isNew || newcomer.referrerId || !sharer?.createdAt.isBefore(newcomer.createdAt)) return;
  // This mark is what stops a second reward: any later opening by the same newcomer returns at the
  // check above.
  newcomer.referrerId = sharer.id;
  earnCoins(sharer, FRIEND_BEANS, "分享链接，好友注册");
  tellOfFriend(sharer);
}

export const handlers = [
  on($baseUrl.commonGetRmdId).forMember(({ member, data }) => {
    // One of the two is enough. The one that is absent is stored as an empty string, so the same
    // request finds its relation again.
    if (!data.objectId && !data.type) throw refuse("缺少分享内容");
    if (data.objectId && isBmiTool(data.type)) shareRecord(data.type, data.objectId, member);
    return { rmdId: relationOf(member, data.objectId ?? "", data.type ?? "").id };
  }),

  on($baseUrl.userCenter_recommendApp_getRecommendEnsure).forMember(({ member, data }) => ({
    id: relationOf(member, data.objectId, data.type).id,
  })),

  on($baseUrl.bindRmdId).forAnyone(({ member, data }) => {
    // An unknown id is refused before anyone is thanked.
    const relation = relations().find(({ id }) => id === data.rmdId);
    if (!relation) throw refuse("分享内容不存在");
    const { id, objectId, type, instId, userId } = relation;
    if (member)
      thank(
        findMember((sharer) => sharer.id === userId),
        member,
      );
    const page = pages[type];
    // A survey's link also names the sharer. For survey-1 shared under "survey", the path ends in
    // ?surveyId=survey-1&rmdId=survey&rmdUserId=1007.
    const marks = `rmdId=${id}${type === "Survey" ? `&rmdUserId=${userId}` : ""}`;
    return {
      fullPath: page ? `${page}${objectId}&${marks}` : `/pages/example/index?${marks}`,
      instId,
      userId,
    };
  }),

  on($baseUrl.userCenter_recommendApp_plusShareCount).forMember(({ member, data }) => {
    journal().push({ kind: "share", userId: member.id, ...data });
  }),
];
