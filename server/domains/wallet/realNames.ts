import dayjs, { type Dayjs } from "dayjs";
import { isIdentityNumber } from "@/common/identityNumber";
import { isMobileNumber } from "@/common/mobileNumber";
import type { RealNameAuth, RealNameRequest } from "@/types/wallet";
import { each } from "../../records";
import { refuse } from "../../refusal";
import type { Member } from "../members";

interface RealName extends Omit<RealNameRequest, "isReAuth"> {
  status: -1 | 0 | 1;
  sentAt: Dayjs;
  reviewedAt?: Dayjs;
}

/** By the member's id, so that each state can be seen. */
const seeds: Record<string, RealName["status"]> = { 1003: 0, 1005: 1, 1006: -1 };

const realNames = each((member: Member): { current?: RealName } => {
  const status = seeds[member.id];
  if (status === undefined) return {};
  return {
    current: {
      name: member.nickName,
      mobilePhone: member.mobile?.slice(-11) ?? "",
      wechat: "tarvina_fan",
      identity: "11010519491231002X",
      alipay: "fan@example.com",
      status,
      sentAt: dayjs().subtract(3, "day"),
      reviewedAt: status ? dayjs().subtract(1, "day") : undefined,
    },
  };
});

const timeText = (at?: Dayjs) => at?.format("YYYY-MM-DD HH:mm:ss") ?? null;

export function realNameOf(member: Member): RealNameAuth {
  const { current } = realNames(member);
  return {
    auditStatus: current?.status ?? -2,
    userName: current?.name ?? "",
    mobile: current?.mobilePhone ?? "",
    weChatId: current?.wechat ?? "",
    idCard: current?.identity ?? "",
    alipay: current?.alipay ?? "",
    submitTime: timeText(current?.sentAt),
    auditTime: timeText(current?.reviewedAt),
    userImagePath: member.imagePath,
  };
}

export function sendRealName(
  member: Member,
  { name, mobilePhone, wechat, identity, alipay }: RealNameRequest,
) {
  const own = realNames(member);
  if (own.current && own.current.status >= 0) throw refuse("认证资料已提交，不能重复提交");
  if (!name || !wechat || !alipay) throw refuse("认证资料不完整");
  if (!isMobileNumber(mobilePhone)) throw refuse("手机号码格式不正确");
  if (!isIdentityNumber(identity)) throw refuse("身份证号码格式不正确");
  own.current = {
    ...{ name, mobilePhone, wechat, identity, alipay },
    ...{ status: 0, sentAt: dayjs() },
  };
}

export function reviewRealName(member: Member, isApproved: boolean) {
  const { current } = realNames(member);
  if (current?.status !== 0) throw refuse("没有待审核的认证");
  current.status = isApproved ? 1 : -1;
  current.reviewedAt = dayjs();
}
