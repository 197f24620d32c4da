/** Membership: 1 none, 2 waiting to start, 3 paused, 4 in service, 5 graduated. */
export type VipType = 1 | 2 | 3 | 4 | 5;

/** 0 woman, 1 man. */
export type Sex = 0 | 1;

/** The signed-in user. */
export interface UserInfo {
  id: string;
  nickName: string;
  /** Head picture. */
  imagePath: string;
  userType: VipType;
  sex: Sex;
  /** 0 until the user gives it, like `height`. */
  age: number;
  /** cm */
  height: number;
  /** kg, like all weights. */
  weight: number;
  /** Change since the start. */
  diffWeight: number;
  isRise: boolean;
  bmi: number;
  bmistatus: number;
  bmistatusStr: string;
  synthesizeScore: number;
  winWeightCount: string;
  /** "YYYY-MM-DD HH:mm:ss" */
  createTime: string;
  /** Institution that serves the user. */
  instId: string;
  /** Days in the programme. */
  vipDay: number;
  /** Order that carries the starter kit; empty without one. */
  vipOrderId: string;
  /** 1: the starter kit comes by express. */
  expressType: 0 | 1;
  isConfirmFatReduceTool: 0 | 1;
  /** Hides the kit's logistics. */
  isExpress: boolean;
  isConfirmOriginalWeight: 0 | 1;
  isNeedConfirmDietitian: boolean;
  /** The user's own reason to lose weight; empty until given. */
  reduceFaCause: string;
  reduceFatCauseList: { content: string }[];
  /** 0: the coach is reached in the app's own chat. */
  chatTableType: number;
  chatTableId: string;
}

/** What a phone tells of itself; only the given fields change. */
export interface PhoneReport {
  /** 1: chat messages are also sent as pushes. */
  chatSendPushStatus?: 0 | 1;
  phoneModel?: string | null;
  pushId?: string;
  appVersions?: string;
}

/** A mobile number with its calling code, digits without "+". */
export interface MobileNumber {
  mobile: string;
  countryCode: string;
}

/** The phone that signs in, as its push service knows it. */
interface SigningPhone {
  pushId: string;
  /** 0 Android, 1 iOS. */
  pushIdSystemType: 0 | 1 | null;
}

export interface CodeLogin extends MobileNumber, SigningPhone {
  phoneCode: string;
  source: 1;
}

export interface PasswordLogin extends SigningPhone {
  mobile: string;
  password: string;
}

export interface PasswordReset {
  mobile: string;
  /** From an SMS. */
  code: string;
  password: string;
}

/** `proof` is the provider's one-time code: the server takes the ids from it alone. */
export interface WeChatLogin extends Partial<SigningPhone> {
  pushId: string;
  openId: string;
  unionId?: string;
  wxHeadImg?: string;
  wxNickName?: string;
  /** 1 app, 2 mini-program. */
  type: 1 | 2;
  /** Institution that a mini-program's link names. */
  instId?: string;
  proof: string;
}

export interface AppleLogin {
  iosOpenId: string;
  iosNickName: string;
  iosRealUserStatus?: number;
  pushId: string;
  type: 1;
  proof: string;
}

export interface WeChatBinding {
  openId: string;
  unionId?: string;
  wxHeadImg?: string;
  wxNickName?: string;
  source: number;
  proof: string;
}

/** Ends a sign-in that was answered with 514. */
export interface LoginMobileBinding extends MobileNumber {
  /** From an SMS. A mini-program has none: the server has decoded the number itself. */
  code?: string;
  /** 1 app, 2 mini-program. */
  source: 1 | 2;
  /** `data` of the 514 reply, handed back unchanged. */
  userId: string;
  /** 1 WeChat, 4 Apple. */
  loginWay: 1 | 4;
}

export interface MobileBinding extends MobileNumber {
  code: string;
}

export interface BasicInfo {
  /** Birthday, "YYYY-MM-DD". */
  date: string;
  /** cm */
  height: number;
  sex: Sex;
}

/** Only the given fields change. */
export interface ProfileChange {
  /** cm */
  height?: number;
  /** kg, like the target. */
  originalWeight?: number;
  targetWeight?: number;
  sex?: Sex;
  /** "YYYY-MM-DD" */
  birthday?: string;
  nickName?: string;
  imagePath?: string;
}
