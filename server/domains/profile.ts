/*
 * Shows a member's profile and stores changes to it, passing most values through small functions
 * that return a clean value or refuse. Weights live apart from the member, in the weight goals and
 * the weigh-ins; the current weight is that of the last weigh-in, or 0 without one. Updating takes
 * any selection of fields, while completing the profile needs birthday and height together.
 */
import dayjs from "dayjs";
import { $baseUrl } from "@/api/baseUrl";
import type { Motive } from "@/types/personalCenter";
import { on } from "../api";
import { refuse } from "../refusal";
import { uploadedPath } from "../uploads";
import { canChangeInstitution, institutionOf } from "./institutions";
import { weightFrom, weightGoals, weighIns } from "./weight";

export const motives: Motive[] = [
  "为了健康",
  "穿上喜欢的衣服",
  "备孕",
  "改善体检指标",
  "找回自信",
  "产后恢复，找回从前的自己",
  "想陪孩子跑得更久，而不是坐在长椅上看着他",
  "拍一组不用修图的婚纱照",
  "睡得更好，不再打呼噜",
  "爬山的时候不再是最后一个",
].map((content) => ({ content }));

function birthdayFrom(date: string): string {
  const birthday = dayjs(date);
  // A missing date needs its own test, because dayjs(undefined) is the present moment and would
  // pass as valid. Days in the future are refused.
  if (!date || !birthday.isValid() || birthday.isAfter(dayjs())) throw refuse("请选择出生年月");
  return birthday.format("YYYY-MM-DD");
}

function heightFrom(height: number): number {
  // Written as a negated range so that NaN and a missing height are refused too; 50 and 250
  // themselves are allowed.
  if (!(height >= 50 && height <= 250)) throw refuse("请输入正确的身高");
  return height;
}

function nameFrom(name: string): string {
  // The limit counts UTF-16 units, so most emoji take two of the 20.
  if (!name || name.length > 20) throw refuse("昵称长度不对");
  return name;
}

/** As members may show it to each other. */
const hidden = (mobile?: string) => mobile?.replace(/^\+86 /, "").replace(/(\d{3})\d{4}/, "$1****");

/**
 * Every value but 1 is stored as 0.
 */
const sexFrom = (sex: number) => (sex === 1 ? 1 : 0);

export const handlers = [
  on($baseUrl.personalCenter).forMember(({ member }) => {
    // The object from weightGoals is the stored one, and the update handler below writes straight
    // into it.
    const { original, target } = weightGoals(member);
    return {
      imagePath: member.imagePath,
      nickName: member.nickName,
      instName: institutionOf(member).name,
      canChangeInst: canChangeInstitution(member),
      sex: member.sex,
      birthday: member.birthday,
      height: member.height,
      targetWeight: target,
      originalWeight: original,
      weight: weighIns(member).at(-1)?.weight ?? 0,
      reduceFaCauseDes: member.reduceFaCause,
      isWx: Boolean(member.weixin),
      wxNickName: member.weixin && member.weixinName,
      wxHeadImg: member.weixin && member.weixinPicture,
      mobileDes: hidden(member.mobile),
      isPassword: Boolean(member.password),
      serviceType: 0,
    };
  }),

  on($baseUrl.updateUserInfo).forMember(({ member, data }) => {
    const goals = weightGoals(member);
    // Undefined means that the field was not sent and stays as it is. An empty text does count as
    // sent, and an empty nickName is refused.
    if (data.originalWeight !== undefined) {
      goals.original = weightFrom(data.originalWeight, "请选择初始体重");
      // A starting weight that the member enters counts as confirmed from then on.
      goals.isOriginalConfirmed = true;
    }
    if (data.targetWeight !== undefined) {
      goals.target = weightFrom(data.targetWeight, "请选择目标体重");
    }
    if (data.height !== undefined) member.height = heightFrom(data.height);
    if (data.birthday !== undefined) member.birthday = birthdayFrom(data.birthday);
    if (data.sex !== undefined) member.sex = sexFrom(data.sex);
    if (data.nickName !== undefined) member.nickName = nameFrom(data.nickName);
    if (data.imagePath !== undefined) member.imagePath = uploadedPath(data.imagePath);
  }),

  on($baseUrl.perfectUserInfo).forMember(({ member, data }) => {
    // The birthday is checked before anything is stored, and heightFrom throws before its own
    // assignment happens. A refused form therefore leaves the member unchanged.
    const birthday = birthdayFrom(data.date);
    member.height = heightFrom(data.height);
    member.birthday = birthday;
    member.sex = sexFrom(data.sex);
  }),

  on($baseUrl.getFatreduceList).forAnyone(() => motives),

  on($baseUrl.fatReduceMot).forMember(({ member, data }) => {
    // Sending no content clears the stored reason.
    member.reduceFaCause = data.content ?? "";
  }),
];
