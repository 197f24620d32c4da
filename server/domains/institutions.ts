/*
 * Lets a member who belongs to several institutions see them and switch between them. The member,
 * her service and her chat groups hold the state of the current institution, while the memberships
 * keep what she left at the others. A switch saves the live state into the old membership, loads
 * the wanted one into the same objects, and then replaces the session.
 */
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../api";
import { each } from "../records";
import { refuse } from "../refusal";
import { endSession, openSession } from "../sessions";
import type { Group } from "./chat/groups";
import { beginGroups, groupsOf } from "./chat/seeds";
import { homeInstId, type Member } from "./members";
import { sampleService, type Service, services } from "./service";

const institutions = [
  { id: homeInstId, name: "Tarvina营养中心", picture: "/up/duvize/Image/logo-inst.png" },
  { id: "2", name: "轻食实验室·徐汇店", picture: "/up/duvize/Image/logo-inst-2.png" },
  { id: "3", name: "悦动健康管理", picture: "/up/duvize/Image/logo-inst-3.png" },
] as const;

/**
 * An unknown id falls back to the first institution, so callers can read a name without a check.
 */
const institutionWith = (id: string) =>
  institutions.find((institution) => institution.id === id) ?? institutions[0];

export const institutionOf = ({ instId }: Member) => institutionWith(instId);

type Standing = Pick<Member, "vipType" | "needsDietitian" | "dietitianId">;

/** What a member is at one of her institutions, as she has left it. */
interface Membership extends Standing {
  readonly instId: string;
  /** What was bought there; the usual service unless told. */
  readonly productName?: string;
  readonly specName?: string;
  /**
   * Unset until she has left this institution once; move then starts her with a sample service.
   */
  service?: Service;
  /**
   * Unset until then too; move begins new groups instead.
   */
  groups?: Group[];
}

const standingOf = ({ vipType, needsDietitian, dietitianId }: Member): Standing => ({
  vipType,
  needsDietitian,
  dietitianId,
});

/** One of the sample members belongs to several. */
const memberships = each((member: Member): Membership[] => [
  { ...standingOf(member), instId: member.instId },
  ...(member.mobile?.endsWith("13800000006")
    ? ([
        {
          instId: "2",
          vipType: 4,
          needsDietitian: false,
          dietitianId: "d2",
          productName: "30天体验营",
        },
        {
          instId: "3",
          vipType: 5,
          needsDietitian: false,
          dietitianId: "d4",
          productName: "维持期陪伴30天",
          specName: "文字点评",
        },
      ] satisfies Membership[])
    : []),
]);

export const canChangeInstitution = (member: Member) => memberships(member).length > 1;

function move(member: Member, to: Membership) {
  // Has to be looked up before instId changes below, or it would find the membership she is moving
  // to.
  const from = memberships(member).find(({ instId }) => instId === member.instId);
  const groups = groupsOf(member);
  const service = services(member);
  // The service and the list of groups are copied because the live ones are overwritten a few
  // lines down, which would change the saved state as well.
  if (from)
    Object.assign(from, standingOf(member), { service: { ...service }, groups: [...groups] });
  const { instId, vipType, needsDietitian, dietitianId } = to;
  // Comes before sampleService and beginGroups, so that both are given the member as she stands at
  // the new institution.
  Object.assign(member, { instId, vipType, needsDietitian, dietitianId });
  Object.assign(service, to.service ?? sampleService(member));
  // Empties and refills the same array, so whoever holds it sees the new groups.
  groups.splice(0, groups.length, ...(to.groups ?? beginGroups(member)));
}

export const handlers = [
  on($baseUrl.myInstitution_findBySelf).forMember(({ member }) =>
    memberships(member).map(({ instId, productName, specName, ...left }) => {
      // A membership is brought up to date only when she leaves it, so for the current one the
      // type is read from the member.
      const { vipType } = instId === member.instId ? member : left;
      return {
        ...{ instId, instName: institutionWith(instId).name, vipType },
        ...{ nickName: member.nickName, imagePath: member.imagePath },
        ...(productName || vipType === 1
          ? { productName: productName ?? "", specName }
          : { productName: "90天营养减脂服务", specName: "90天标准版" }),
      };
    }),
  ),

  /** The phone gets a new sign-in: the old one ends with the old membership. */
  on($baseUrl.myInstitution_switchInstitution).forMember(({ member, session, data }) => {
    const wanted = memberships(member).find(({ instId }) => instId === data.institutionId);
    if (!wanted) throw refuse("您不属于该机构");
    // Choosing the current institution moves nothing, but still ends the session and opens
    // another.
    if (wanted.instId !== member.instId) move(member, wanted);
    // Read before the session ends, so that the next one keeps the same client and chat setting.
    const { clientId, pushesChat } = session;
    endSession(session);
    const next = openSession(member, clientId);
    next.pushesChat = pushesChat;
    return next.token;
  }),
];
