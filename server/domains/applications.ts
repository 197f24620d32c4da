import dayjs, { type Dayjs } from "dayjs";
import type { FastifyInstance } from "fastify";
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../api";
import { each } from "../records";
import { refuse } from "../refusal";
import { dietitianWrites } from "./chat/dietitian";
import { dietitianOf, dietitians } from "./dietitians";
import { type Member, memberWith } from "./members";
import { services } from "./service";

interface Application {
  readonly at: Dayjs;
  readonly dietitianId?: string;
  isAnswered: boolean;
}

/** What a member has asked of her coach in this period of service. */
export const applications = each((member: Member): { change?: Application; pause?: Application } =>
  member.vipType === 5 ? { change: { at: dayjs().subtract(2, "day"), isAnswered: false } } : {},
);

const isServed = ({ vipType }: Member) => vipType === 4;

export const handlers = [
  on($baseUrl.addApply).forMember(({ member, data }) => {
    const chosen = dietitians().find(({ id }) => id === data.dietitianId);
    if (!chosen) throw refuse("该营养教练暂时不能选择");
    if (!isServed(member)) throw refuse("服务期间才能更换营养教练");
    if (dietitianOf(member) === chosen) throw refuse("她已经是你的营养教练了");
    const own = applications(member);
    if (own.change) throw refuse("每个服务周期只能更换1次");
    own.change = { at: dayjs(), dietitianId: chosen.id, isAnswered: false };
  }),

  on($baseUrl.stopService).forMember(({ member }) => ({ isService: isServed(member) })),

  on($baseUrl.applyStopService).forMember(({ member }) => {
    if (!isServed(member)) throw refuse("当前没有进行中的服务");
    applications(member).pause = { at: dayjs(), isAnswered: false };
    return "申请已提交，请等待管理师确认";
  }),
];

/** The coach's side agrees to what was asked for. */
const answers = {
  change(member: Member, application: Application) {
    member.dietitianId = application.dietitianId;
    const name = dietitianOf(member)?.name ?? "";
    dietitianWrites(member, `${member.nickName}你好，我是你的新营养教练${name}。有问题随时问我！`);
  },
  pause(member: Member) {
    member.vipType = 3;
    services(member).restsSince = dayjs();
  },
};

export function standIn(server: FastifyInstance) {
  server.post<{ Body: { phone: string; to: keyof typeof answers } }>(
    "/stand-in/agree",
    async ({ body: { phone, to } }) => {
      const member = memberWith(phone);
      const application = applications(member)[to];
      if (!application || application.isAnswered) throw refuse("没有待处理的申请");
      application.isAnswered = true;
      answers[to](member, application);
      return {};
    },
  );
}
