/** A person whom a record of the community names. */
export interface UserObject {
  userObjectId: string;
  userObjectNickName: string;
  /** Head picture. */
  userObjectImagePath: string;
  userObjectType: "User" | "Dietitian";
}
