import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { UserInfo } from "@/types/account";
import { on } from "../api";
import { refuse } from "../refusal";
import { takePhone } from "../sessions";
import { bodyMassIndex } from "./bodyMassIndex";
import { chatIdOf } from "./chat/groups";
import { finishTask } from "./keyTasks";
import type { Member } from "./members";
import { weightChange, weightFrom, weightGoals, weighIns } from "./weight";
import { kitOrderOf } from "./orders";

const reasons = ["为了健康", "穿上喜欢的衣服", "备孕", "改善体检指标", "找回自信"];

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
    vipDay: dayjs().diff(member.createdAt, "day") + 1,
    vipOrderId: kit?.id ?? "",
    expressType: kit ? 1 : 0,
    isConfirmFatReduceTool: !kit || kit.parcel?.state === "received" ? 1 : 0,
    isExpress: false,
    isConfirmOriginalWeight: weightGoals(member).isOriginalConfirmed ? 1 : 0,
    isNeedConfirmDietitian: member.needsDietitian,
    reduceFaCause: member.reduceFaCause,
    reduceFatCauseList: reasons.map((content) => ({ content })),
    chatTableType: 0,
    chatTableId: chatIdOf(member),
  };
}

function birthdayFrom(date: string): string {
  const birthday = dayjs(date);
  if (!date || !birthday.isValid() || birthday.isAfter(dayjs())) throw refuse("请选择出生年月");
  return birthday.format("YYYY-MM-DD");
}

function heightFrom(height: number): number {
  if (!(height >= 50 && height <= 250)) throw refuse("请输入正确的身高");
  return height;
}

export const handlers = [
  on($baseUrl.userInfo).forMember(({ member }) => userInfo(member)),

  on($baseUrl.user_updateUserInfo).forMember(({ member, session, data }) => {
    if (data.chatSendPushStatus !== undefined) session.pushesChat = data.chatSendPushStatus === 1;
    if (data.pushId) takePhone(session, data.pushId);
    if (data.appVersions) finishTask(member, "DownAppAndLogin");
  }),

  on($baseUrl.perfectUserInfo).forMember(({ member, data }) => {
    const birthday = birthdayFrom(data.date);
    member.height = heightFrom(data.height);
    member.birthday = birthday;
    member.sex = data.sex === 1 ? 1 : 0;
  }),

  on($baseUrl.updateUserInfo).forMember(({ member, data }) => {
    const goals = weightGoals(member);
    if (data.originalWeight !== undefined) {
      goals.original = weightFrom(data.originalWeight);
      goals.isOriginalConfirmed = true;
    }
    if (data.targetWeight !== undefined) goals.target = weightFrom(data.targetWeight);
    if (data.height !== undefined) member.height = heightFrom(data.height);
    if (data.birthday !== undefined) member.birthday = birthdayFrom(data.birthday);
    if (data.sex !== undefined) member.sex = data.sex === 1 ? 1 : 0;
    if (data.imagePath) member.imagePath = String(data.imagePath);
  }),
];
