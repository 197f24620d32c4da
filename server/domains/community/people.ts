import type { UserIdentity } from "@/types/dynamic";
import type { UserObject } from "@/types/userObject";
import { dietitians } from "../dietitians";
import { findMember, type Member } from "../members";
import { successCases } from "../successCases/cases";

/** The company itself, for which its staff can write. */
const company: UserIdentity = {
  id: "identity-official",
  type: "Official",
  userObjectId: "official",
  userObjectType: "User",
  userObjectNickName: "Tarvina减脂",
  userObjectImagePath: "/up/duvize/Image/logo-official.png",
  iconImagePath: "/up/duvize/Image/identity-badge-official.png",
};

const person = (
  userObjectId: string,
  userObjectNickName: string,
  userObjectImagePath: string,
  userObjectType: UserObject["userObjectType"] = "User",
): UserObject => ({ userObjectId, userObjectNickName, userObjectImagePath, userObjectType });

/** Whoever can write here: members, dietitians, those of the success cases, the company. */
export function personOf(id: string): UserObject {
  const member = findMember((one) => one.id === id);
  if (member) return person(id, member.nickName, member.imagePath);
  const dietitian = dietitians().find((one) => one.id === id);
  if (dietitian) return person(id, dietitian.name, dietitian.imagePath, "Dietitian");
  const graduate = successCases().find((one) => one.userId === id);
  if (graduate) return person(id, graduate.userNickName, graduate.userImagePath);
  if (id === company.userObjectId) {
    return person(id, company.userObjectNickName, company.userObjectImagePath);
  }
  return person(id, "已注销用户", "");
}

/** Under which names a member can publish; the own one is the first. */
export const identitiesOf = (member: Member): UserIdentity[] => [
  { id: `identity-${member.id}`, type: "Member", ...personOf(member.id) },
  ...(member.isStaff ? [company] : []),
];

export const isPersonOf = (member: Member | undefined, personId: string) =>
  member !== undefined &&
  identitiesOf(member).some(({ userObjectId }) => userObjectId === personId);

/** The mark at a person's picture. */
export const badgeOf = (personId: string) =>
  personId === company.userObjectId ? { iconImagePath: company.iconImagePath } : null;

/** Who fills the seeds. */
export const writers = [
  ..."1004 1006 1001 1005 1003 1002 1008".split(" "),
  ...Array.from({ length: 12 }, (_, place) => `case-member-${place + 1}`),
];
