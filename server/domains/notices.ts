/*
 * Holds the popups that are still open for each member and serves them to the home tab. Only
 * members with vipType 4 start with some; the others get an empty list. A popup leaves the list
 * when the member finishes it or when other code calls endNotice because its matter is settled.
 * All changes are made in place on the stored list.
 */
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type {
  RecommendPopupContent,
  RenewPopupContent,
  ServiceReplyPopupContent,
  UserPopup,
  UserPopupType,
} from "@/types/userPopup";
import { on } from "../api";
import { each } from "../records";
import { refuse } from "../refusal";
import type { Member } from "./members";
import { firstOrderId } from "./shop/orderSeeds";

/**
 * The id comes from the type alone, so a member's list can hold just one notice of a type. The
 * content travels as JSON text, empty when there is none.
 */
const notice = (type: UserPopupType, isRetract: boolean, content?: object): UserPopup => ({
  id: `notice-${type}`,
  type,
  content: content ? JSON.stringify(content) : "",
  isRetract,
  canClose: true,
  canRetract: true,
});

const renewal = (): RenewPopupContent => ({
  value1: "200",
  value2: "感谢你一路的坚持",
  value3: dayjs().add(3, "day").format("YYYY-MM-DD"),
  value4: "coupon-renew",
});

const recommended: RecommendPopupContent = {
  value1: "/up/duvize/Image/head-woman-9.png",
  value2: "小鹿",
  value3: "提醒她付款，你们各得50营养豆",
  value4: "12周减脂服务",
  value5: "待付款",
};

const rating = (member: Member): ServiceReplyPopupContent => ({ orderId: firstOrderId(member) });

/** The open notices of the home tab. */
const notices = each((member: Member) =>
  member.vipType === 4
    ? [
        notice("Girth", false),
        notice("Renew", false, renewal()),
        notice("Satisfaction", false),
        notice("ServiceReplyPopup", true, rating(member)),
        notice("Recommend", true, recommended),
        notice("Download", true),
      ]
    : [],
);

function find(member: Member, id: string): UserPopup {
  const found = notices(member).find((own) => own.id === id);
  if (!found) throw refuse("通知不存在或已处理");
  return found;
}

/** @param objectId of what it must be about */
export function endNotice(member: Member, type: UserPopupType, objectId?: string) {
  // The quotes make the id match as a whole JSON string: "100" is not found in a content with
  // "1001". Without an objectId the type alone decides.
  const isMeant = (own: UserPopup) =>
    own.type === type && (!objectId || own.content.includes(`"${objectId}"`));
  const place = notices(member).findIndex(isMeant);
  // Having no such notice is normal here, unlike in find, which refuses.
  if (place >= 0) notices(member).splice(place, 1);
}

export const handlers = [
  on($baseUrl.getUserPopup).forMember(({ member }) => notices(member)),

  on($baseUrl.finishPopup).forMember(({ member, data }) => {
    // find throws for an unknown id, so indexOf cannot yield -1, which splice would take as the
    // last entry.
    notices(member).splice(notices(member).indexOf(find(member, data.id)), 1);
  }),

  on($baseUrl.toggleRetract).forMember(({ member, data }) => {
    const own = find(member, data.id);
    own.isRetract = !own.isRetract;
  }),
];
