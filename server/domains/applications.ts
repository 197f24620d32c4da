import dayjs from "dayjs";
import type { FastifyInstance } from "fastify";
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../api";
import { later } from "../later";
import { refuse } from "../refusal";
import { dietitianWrites } from "./chat/dietitian";
import { dietitianOf, dietitians } from "./dietitians";
import { type Member, memberWith } from "./members";
import { pauseService, services } from "./service";
import { weightGoals } from "./weight";

const isServed = ({ vipType }: Member) => vipType === 4;

export const handlers = [
  on($baseUrl.addApply).forMember(({ member, data }) => {
    const chosen = dietitians().find(({ id }) => id === data.dietitianId);
    if (!chosen) throw refuse("该营养教练暂时不能选择");
    if (!isServed(member)) throw refuse("服务期间才能更换营养教练");
    if (dietitianOf(member) === chosen) throw refuse("她已经是你的营养教练了");
    const own = services(member);
    if (own.change) throw refuse("每个服务周期只能更换1次");
    own.change = { at: dayjs(), dietitianId: chosen.id, isAnswered: false };
  }),

  on($baseUrl.stopService).forMember(({ member }) => ({ isService: isServed(member) })),

  on($baseUrl.applyStopService).forMember(({ member }) => {
    if (!isServed(member)) throw refuse("当前没有进行中的服务");
    services(member).pause = { at: dayjs(), isAnswered: false };
    return "申请已提交，请等待管理师确认";
  }),
];

/** Her application, from now on answered. */
function answered(member: Member, kind: "change" | "pause") {
  const application = services(member)[kind];
  if (!application || application.isAnswered) throw refuse("没有待处理的申请");
  application.isAnswered = true;
  return application;
}

const awaitsStart = (member: Member) => {
  const { reserved, isConfirmed } = services(member);
  return reserved !== undefined && !isConfirmed;
};

/** The coach's side agrees to what was asked for. */
const answers = {
  start(member: Member) {
    const service = services(member);
    if (!awaitsStart(member)) throw refuse("没有待处理的申请");
    service.isConfirmed = true;
    const day = service.reserved?.format("M月D日");
    dietitianWrites(member, `${day}开始，我这边确认好了！那天早上先空腹上称，再把早餐拍给我看看。`);
  },
  change(member: Member) {
    member.dietitianId = answered(member, "change").dietitianId;
    const name = dietitianOf(member)?.name ?? "";
    dietitianWrites(member, `${member.nickName}你好，我是你的新营养教练${name}。有问题随时问我！`);
  },
  pause(member: Member) {
    answered(member, "pause");
    pauseService(member);
    weightGoals(member).isRecovering = true;
  },
};

/** She looks at the reserved day after a while. */
export const letCoachConfirm = (member: Member) =>
  later(10_000, () => {
    if (awaitsStart(member)) answers.start(member);
  });

export function standIn(server: FastifyInstance) {
  server.post<{ Body: { phone: string; to: keyof typeof answers } }>(
    "/stand-in/agree",
    async ({ body: { phone, to } }) => {
      answers[to](memberWith(phone));
      return {};
    },
  );
}
