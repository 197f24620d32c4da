import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { VipType } from "@/types/account";
import type { MemberStatus } from "@/types/membership";
import { on } from "../api";
import { dietitianOf } from "./dietitians";
import type { Member } from "./members";
import { serviceStarts } from "./serviceStart";

const offers: Record<VipType, Pick<MemberStatus, "showContent" | "showButtonType">> = {
  1: { showContent: "开通服务，营养教练陪你减脂", showButtonType: 1 },
  2: { showContent: "还有关键要务没有完成", showButtonType: 2 },
  3: { showContent: "服务已暂停，恢复后继续计算天数", showButtonType: 0 },
  4: { showContent: "营养教练正在为你服务", showButtonType: 0 },
  5: { showContent: "你已毕业，续费可继续享受服务", showButtonType: 3 },
};

const timeText = "YYYY-MM-DD HH:mm:ss";
const daysOf = ({ createdAt }: Member) => dayjs().diff(createdAt, "day") + 1;

export const handlers = [
  on($baseUrl.fatMsg).forMember(({ member }) => {
    const { imagePath, nickName, sex, vipType } = member;
    return { imagePath, nickName, sex, vipType, ...offers[vipType] };
  }),

  on($baseUrl.dieMy).forAnyone(({ member }) => {
    const own = member && dietitianOf(member);
    if (!own) return null;
    const { reserved } = serviceStarts(member);
    const canReserve = member.vipType === 2 || member.vipType === 3;
    const hasApplied = member.vipType === 5;
    return {
      dietitianId: own.id,
      dietitianName: own.name,
      dietitianImagePath: own.imagePath,
      instName: "Tarvina营养中心",
      instImagePath: "/up/duvize/Image/logo-inst.png",
      vipType: member.vipType,
      serviceDay: daysOf(member),
      buttonStatus: canReserve ? (reserved ? 2 : 1) : 0,
      reserveBeVipTime: reserved?.format(timeText),
      isApply: false,
      isApplyFor: hasApplied,
      applyTime: hasApplied ? dayjs().subtract(2, "day").format(timeText) : null,
    };
  }),

  on($baseUrl.staffInfo).forAnyone(({ member }) => ({ isStaff: member?.isStaff ?? false })),
];
