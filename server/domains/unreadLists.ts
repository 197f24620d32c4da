import { $baseUrl } from "@/api/baseUrl";
import { on } from "../api";

/** Lists that the app asks for and doesn't read. Nobody is to get all members by them. */
export const handlers = [
  on($baseUrl.getCollectionList).forMember(() => []),
  on($baseUrl.findAllUser).forMember(() => []),
  on($baseUrl.getActivityList).forAnyone(() => []),
];
