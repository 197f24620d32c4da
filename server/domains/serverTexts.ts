/*
 * Serves the app's fixed texts to anyone, signed in or not. Agreements are HTML built from pairs
 * of heading and text, while the `about` texts are plain, with line breaks in them. An unknown
 * type of either is refused, but an unknown contact tab just gets an empty answer.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { AboutText, AgreementType } from "@/types/serverText";
import { on } from "../api";
import { refuse } from "../refusal";

/**
 * The sections are joined without anything between them, and their words go in as they stand, so
 * they have to be valid HTML already.
 */
const html = (sections: [head: string, text: string][]) =>
  sections.map(([head, text]) => `<h3>${head}</h3><p>${text}</p>`).join("");

/**
 * Typed by `AgreementType`, so a new type without a text here does not compile.
 */
const texts: Record<AgreementType, string> = {
  Privacy: html([
    [
      "一、我们收集哪些信息",
      "为了给您制定减脂方案，我们会收集您主动填写的身高、体重、围度、饮食和运动记录，以及您上传的照片。",
    ],
    [
      "二、我们如何使用信息",
      "这些信息只用于您的营养教练为您提供服务，以及向您展示减脂进度。未经您的同意，我们不会向第三方提供。",
    ],
    [
      "三、我们使用哪些权限",
      "相机和相册用于拍摄餐食与上传照片；蓝牙和定位用于连接体脂秤；麦克风用于发送语音消息；推送用于提醒您打卡。您可以随时在手机设置中关闭。",
    ],
    [
      "四、您的权利",
      "您可以在“个人资料”中查看和修改信息，也可以注销账号。注销后，您的全部信息将被永久删除。",
    ],
    ["五、联系我们", "如对本政策有任何疑问，请在“建议反馈”中告诉我们，我们会在三个工作日内答复。"],
  ]),
  Agreement: html([
    ["一、服务内容", "Tarvina为您提供饮食记录、体重管理、营养课程，以及营养教练的一对一指导。"],
    ["二、账号", "请使用本人手机号注册，并妥善保管密码。请勿将账号转借他人使用。"],
    ["三、健康提示", "本服务不能代替医疗诊断。孕期、哺乳期以及患有慢性疾病的用户，请先咨询医生。"],
    [
      "四、费用与退款",
      "服务价格以商品页面展示为准。服务开始前可申请全额退款，开始后按剩余天数结算。",
    ],
    [
      "五、其他",
      "我们可能会更新本协议，更新后将在“消息中心”通知您。继续使用即表示您接受新的内容。",
    ],
  ]),
  FunInt: html([
    ["上称打卡", "连接体脂秤，每天清晨一称，体重与体成分自动记录，曲线一目了然。"],
    ["三餐计划", "按您的口味和体质安排每一餐，拍照打卡，营养教练为您点评。"],
    ["教练陪伴", "有问题随时在聊天中提问，营养教练一对一解答。"],
    ["成长日记", "写下每一点变化，和大家一起变轻。"],
  ]),
  ChaInv: `<p>加入Tarvina，把专业的营养服务带到您的城市。</p><img src="/up/slide/slide-office.png">${html(
    [
      ["我们提供", "品牌授权、营养师培训、运营系统与全年市场支持。"],
      ["适合伙伴", "健身房、美容机构、社区诊所，以及热爱健康事业的您。"],
    ],
  )}`,
  DiffCoop: `<p>无论您来自食品、保险还是企业福利行业，都欢迎与我们一起做点不一样的事。</p>${html([
    ["合作方式", "联名产品、员工健康课、会员权益互通。"],
    ["成功案例", "已为三十余家企业开展十二周减脂课，平均减重四公斤。"],
  ])}`,
};

/**
 * Keyed by any string, unlike `texts`, so a missing entry shows up only when it is asked for.
 */
const about: Record<string, AboutText> = {
  user: {
    title: "用户协议",
    text: "欢迎使用Tarvina。\n\n1. 请如实填写您的身体信息。\n2. 请在营养教练的指导下安排饮食。\n3. 如有不适，请立即停止并就医。",
  },
  privacy: {
    title: "隐私说明",
    text: "您的记录只有您和您的营养教练可以看到。\n\n公开发布的成长日记除外。",
  },
};

/**
 * Looks at own keys only: with `in`, a type such as "toString" would be found on the prototype and
 * pass. The result also narrows the type, which lets the handler index `texts`.
 */
const isAgreement = (type: string): type is AgreementType => Object.hasOwn(texts, type);

/** Of the cooperation page's tabs. */
const contacts = ["400-000-0001", "400-000-0002"];

export const handlers = [
  on($baseUrl.selectAgreement).forAnyone(({ data }) => {
    if (!isAgreement(data.type)) throw refuse("没有这份文本");
    return { text: texts[data.type] };
  }),

  on($baseUrl.selectAbout).forAnyone(({ data }) => {
    // An inherited name such as "constructor" has to count as not found here too.
    const found = Object.hasOwn(about, data.type) ? about[data.type] : undefined;
    if (!found) throw refuse("没有这份文本");
    return found;
  }),

  on($baseUrl.relationWe).forAnyone(({ data }) => contacts[Number(data.type)] ?? ""),
];
