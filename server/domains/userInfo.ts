import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { UserInfo } from "@/types/account";
import { on } from "../api";
import { takePhone } from "../sessions";
import { bodyMassIndex } from "./bodyMassIndex";
import { chatIdOf } from "./chat/groups";
import { finishTask } from "./keyTasks";
import type { Member } from "./members";
import { weightChange, weightGoals, weighIns } from "./weight";
import { dayOf } from "./service";
import { awaitsKit, kitOrderOf } from "./shop/orders";
import { motives } from "./profile";

function userInfo(member: Member): UserInfo {
  const weight = weighIns(member).at(-1)?.weight ?? 0;
  const bmi = bodyMassIndex(weight, member.height);
  const isMember = member.vipType !== 1;
  const kit = kitOrderOf(member);
  return {
    id: member.id,
    nickName: member.nickName,
    imagePath: member.imagePath,
    userType: member.vipType,
    sex: member.sex,
    age: member.birthday ? dayjs().diff(member.birthday, "year") : 0,
    height: member.height,
    weight,
    diffWeight: weightChange(member),
    isRise: weightChange(member) > 0,
    bmi: bmi.value,
    bmistatus: bmi.status,
    bmistatusStr: bmi.label,
    synthesizeScore: isMember ? 86 : 0,
    winWeightCount: "",
    createTime: member.createdAt.format("YYYY-MM-DD HH:mm:ss"),
    instId: member.instId,
    vipDay: dayOf(member),
    vipOrderId: kit?.id ?? "",
    expressType: kit ? 1 : 0,
    isConfirmFatReduceTool: awaitsKit(member) ? 0 : 1,
    isExpress: false,
    isConfirmOriginalWeight: weightGoals(member).isOriginalConfirmed ? 1 : 0,
    isNeedConfirmDietitian: member.needsDietitian,
    reduceFaCause: member.reduceFaCause,
    reduceFatCauseList: motives,
    chatTableType: 0,
    chatTableId: chatIdOf(member),
  };
}

export const handlers = [
  on($baseUrl.userInfo).forMember(({ member }) => userInfo(member)),

  on($baseUrl.user_updateUserInfo).forMember(({ member, session, data }) => {
    if (data.chatSendPushStatus !== undefined) session.pushesChat = data.chatSendPushStatus === 1;
    if (data.pushId) takePhone(session, data.pushId);
    if (data.appVersions) finishTask(member, "DownAppAndLogin");
  }),
];
