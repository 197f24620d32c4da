/*
 * Reports a member's service state and lets her choose a dietitian and reserve a starting day. The
 * state decides what she is offered and which steps are open to her. Before the service begins the
 * order is fixed: a member who must still choose a dietitian can't reserve a day until she has
 * done so. Both steps change shared records, the member or her service, which the status answers
 * then read.
 */
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { VipType } from "@/types/account";
import type { MemberStatus } from "@/types/membership";
import { on } from "../api";
import { dayText, timeText } from "../history";
import { refuse } from "../refusal";
import { letCoachConfirm } from "./applications";
import { dietitianWrites } from "./chat/dietitian";
import { groupsOf } from "./chat/seeds";
import { dietitianOf, offeredTo } from "./dietitians";
import { institutionOf } from "./institutions";
import { hasOpenTask } from "./keyTasks";
import type { Member } from "./members";
import { dayOf, services } from "./service";

/**
 * The usual texts, one for each state; offerTo replaces the second when nothing is left to do.
 */
const offers: Record<VipType, Pick<MemberStatus, "showContent" | "showButtonType">> = {
  1: { showContent: "开通服务，营养教练陪你减脂", showButtonType: 1 },
  2: { showContent: "还有关键要务没有完成", showButtonType: 2 },
  3: { showContent: "服务已暂停，恢复后继续计算天数", showButtonType: 0 },
  4: { showContent: "营养教练正在为你服务", showButtonType: 0 },
  5: { showContent: "你已毕业，续费可继续享受服务", showButtonType: 3 },
};

/** Of who has nothing left to do but to wait. */
function offerTo(member: Member) {
  // State 2 alone is not enough: a day must be reserved and no key task open, otherwise the member
  // is still told about her tasks.
  const { reserved } = services(member);
  return member.vipType === 2 && reserved && !hasOpenTask(member)
    ? { showContent: `${reserved.format("M月D日")}开始减脂，准备就绪`, showButtonType: 0 as const }
    : offers[member.vipType];
}

/** The service that is offered to whoever has none. */
const MAIN_SERVICE = "2001";

/**
 * Waiting or paused. In the dietitian answer, these members get button status 2 with a reserved
 * day and 1 without; others get 0.
 */
const canReserve = ({ vipType }: Member) => vipType === 2 || vipType === 3;

export const handlers = [
  on($baseUrl.fatMsg).forMember(({ member }) => {
    const { imagePath, nickName, sex, vipType } = member;
    // The end itself is no longer a day of service: if it is 1 June, the text names 31 May.
    const lastDay = services(member).until.subtract(1, "day");
    return {
      ...{ imagePath, nickName, sex, vipType },
      ...offerTo(member),
      beVipTime: `服务至${dayText(lastDay)}`,
      productId: MAIN_SERVICE,
    };
  }),

  on($baseUrl.dieMy).forAnyone(({ member }) => {
    // The request may come without a member, and a member may have no dietitian; both cases are
    // answered with null.
    const own = member && dietitianOf(member);
    if (!own) return null;
    const { reserved, change } = services(member);
    return {
      dietitianId: own.id,
      dietitianName: own.name,
      dietitianImagePath: own.imagePath,
      instName: institutionOf(member).name,
      instImagePath: institutionOf(member).picture,
      vipType: member.vipType,
      serviceDay: dayOf(member),
      buttonStatus: canReserve(member) ? (reserved ? 2 : 1) : 0,
      reserveBeVipTime: reserved && timeText(reserved),
      isApply: change?.isAnswered ?? false,
      isApplyFor: change !== undefined,
      applyTime: change ? timeText(change.at) : null,
    };
  }),

  /** Once the service runs, a change has to be applied for. */
  on($baseUrl.user_confirmDietitian).forMember(({ member, data }) => {
    // Looks among the dietitians offered to this member, so an id from outside that list is
    // refused even if such a dietitian exists.
    const chosen = offeredTo(member).find(({ id }) => id === data.dietitianId);
    if (!chosen) throw refuse("该营养教练暂时不能选择");
    if (member.vipType === 1) throw refuse("开通服务后才能选择营养教练");
    // Choosing the same one again succeeds without a second greeting. This stands before the next
    // check, so repeating the choice is not refused once the service runs.
    if (dietitianOf(member) === chosen) return;
    if (member.vipType > 2) throw refuse("更换营养教练请提交申请");
    groupsOf(member); // an empty one begins with her words
    // Cleared together with setting the id; as long as it is true, a starting day can't be
    // reserved.
    member.needsDietitian = false;
    member.dietitianId = chosen.id;
    dietitianWrites(
      member,
      `${member.nickName}你好，我是你的营养教练${chosen.name}。有问题随时问我！`,
    );
  }),

  on($baseUrl.user_userReserveVipService).forMember(({ member, data }) => {
    const day = dayjs(data.dateStr);
    if (!canReserve(member)) throw refuse("当前不能预约服务日期");
    if (member.needsDietitian) throw refuse("请先选择你的专属营养教练");
    // A date without a time means midnight, so today has already passed and tomorrow is the
    // earliest that fits. An unreadable date is not after now either and is refused here.
    if (!day.isAfter(dayjs())) throw refuse("最早可预约明天");
    const service = services(member);
    // Returning early also leaves an existing confirmation alone, which the next line would reset.
    if (service.reserved?.isSame(day)) return; // the answer to the first request was lost
    // A different day needs a new confirmation, so the old one is withdrawn before the coach is
    // asked.
    Object.assign(service, { reserved: day, isConfirmed: false });
    letCoachConfirm(member);
  }),

  on($baseUrl.staffInfo).forAnyone(({ member }) => ({ isStaff: member?.isStaff ?? false })),
];
