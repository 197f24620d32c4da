import { randomUUID } from "node:crypto";
import dayjs, { type Dayjs } from "dayjs";
import type { Sex, VipType } from "@/types/account";
import { type KeptPassword, keepPassword } from "../passwords";
import { beginRecords, beginShared, shared } from "../records";
import { refuse } from "../refusal";

/** Anybody with an account: members of every state, and staff. */
export interface Member {
  readonly id: string;
  nickName: string;
  imagePath: string;
  sex: Sex;
  /** "YYYY-MM-DD"; empty until given. */
  birthday: string;
  /** cm; 0 until given. */
  height: number;
  vipType: VipType;
  createdAt: Dayjs;
  instId: string;
  isStaff: boolean;
  /** Must still choose a dietitian before the service starts. */
  needsDietitian: boolean;
  /** Her own; while she must still choose, the only one whom she is offered. */
  dietitianId?: string;
  reduceFaCause: string;
  /** Id of the member whose card she opened first. */
  referrerId?: string;
  /** As `mobileKey` writes it. */
  mobile?: string;
  password?: KeptPassword;
  /** Ids at the sign-in providers. */
  weixin?: string;
  /** As she is called there, with her picture. */
  weixinName?: string;
  weixinPicture?: string;
  apple?: string;
}

export const mobileKey = (number: { mobile: string; countryCode?: string }) =>
  `+${number.countryCode ?? "86"} ${number.mobile}`;

/** Who serves the members in the chat. */
export const dietitian = {
  id: "d1",
  name: "李沐然",
  imagePath: "/up/duvize/Image/head-dietitian.png",
};

/** Whoever has no service yet has nobody to talk to. */
export const hasDietitian = ({ vipType, needsDietitian }: Member) =>
  vipType !== 1 && !needsDietitian;

export const homeInstId = "1";

export const samplePassword = "123456";

interface Sample extends Partial<Member> {
  mobile: string;
  nickName: string;
  /** Who this is, for whoever tries the app. */
  role: string;
}

/** The accounts that the terminal prints at start. */
export const samples: Sample[] = [
  {
    mobile: "13800000001",
    nickName: "林小满",
    role: "not a member",
    vipType: 1,
    birthday: "1996-05-21",
    height: 163,
  },
  {
    mobile: "13800000002",
    nickName: "周思雨",
    role: "waiting to start, no dietitian yet",
    vipType: 2,
    birthday: "1991-11-08",
    height: 160,
    needsDietitian: true,
  },
  {
    mobile: "13800000003",
    nickName: "陈浩然",
    role: "service paused",
    vipType: 3,
    sex: 1,
    birthday: "1988-02-14",
    height: 176,
  },
  {
    mobile: "13800000004",
    nickName: "苏晚晴",
    role: "in service, with notices on the home tab",
    vipType: 4,
    birthday: "1993-08-30",
    height: 165,
    reduceFaCause: "穿回二十岁的那条连衣裙",
  },
  {
    mobile: "13800000005",
    nickName: "何静怡",
    role: "graduated",
    vipType: 5,
    birthday: "1985-03-17",
    height: 158,
    reduceFaCause: "陪孩子跑完一次亲子马拉松",
  },
  {
    mobile: "13800000006",
    nickName: "沈嘉禾",
    role: "in service, same dietitian; no WeChat bound",
    vipType: 4,
    sex: 1,
    birthday: "1990-12-02",
    height: 174,
    weixin: undefined,
  },
  {
    mobile: "13800000007",
    nickName: "顾明轩",
    role: "sales staff",
    vipType: 1,
    sex: 1,
    birthday: "1994-07-11",
    height: 178,
    isStaff: true,
  },
  {
    mobile: "13800000008",
    nickName: "叶知秋",
    role: "waiting to start: key tasks, and a kit on its way",
    vipType: 2,
    birthday: "1995-04-09",
    height: 161,
    createdAt: dayjs().subtract(2, "day"),
  },
  {
    mobile: "13800000009",
    nickName: "许知远",
    role: "waiting to start, offered a single dietitian",
    vipType: 2,
    sex: 1,
    birthday: "1992-09-16",
    height: 172,
    needsDietitian: true,
    dietitianId: "d4",
  },
  {
    mobile: "13800000010",
    nickName: "方若琳",
    role: "sales staff too",
    vipType: 1,
    birthday: "1993-03-25",
    height: 164,
    isStaff: true,
  },
];

const sampleId = (place: number) => String(1001 + place);

/** They have a past; whoever signs up has none. */
export const isSample = ({ id }: Member) => samples.some((_, place) => sampleId(place) === id);

export const newcomerPicture = "/up/duvize/Image/head-newcomer.png";

const newcomer = (): Member => ({
  id: randomUUID(),
  nickName: "新朋友",
  imagePath: newcomerPicture,
  sex: 0,
  birthday: "",
  height: 0,
  vipType: 1,
  createdAt: dayjs(),
  instId: homeInstId,
  isStaff: false,
  needsDietitian: false,
  reduceFaCause: "",
});

export const members = shared(() => {
  const password = keepPassword(samplePassword);
  return samples.map(({ role: _, ...sample }, index): Member => ({
    ...newcomer(),
    id: sampleId(index),
    imagePath: `/up/duvize/Image/head-${sample.sex === 1 ? "man" : "woman"}-${index}.png`,
    createdAt: dayjs().subtract(90 - 5 * index, "day"),
    weixin: `weixin-${sample.mobile}`,
    weixinName: `${sample.nickName}&猫`,
    weixinPicture: `/up/duvize/Image/head-woman-weixin-${index}.png`,
    ...sample,
    mobile: mobileKey(sample),
    password,
  }));
});

export const findMember = (is: (member: Member) => boolean) => members().find(is);

/** For the lines that only this server has. */
export function memberWith(phone: string): Member {
  const member = findMember(({ mobile }) => mobile === mobileKey({ mobile: phone }));
  if (!member) throw refuse("没有这个账号");
  return member;
}

/** The samples have had a past until now. */
export function beginSamples() {
  beginShared();
  members().forEach(beginRecords);
}

/** Her records go with her: see `each`. */
export const removeMember = (member: Member) => members().splice(members().indexOf(member), 1);

export function register(known: Partial<Member>): Member {
  const member = { ...newcomer(), ...known };
  members().push(member);
  beginRecords(member);
  return member;
}
