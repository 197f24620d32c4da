import { findRmdId } from "@/common/rmdId";
import { decodeQuery, parseQuery, splitUrl, type Query } from "@/platform/pages";

/** The recommendation id that led here: from a card or link, or from a scanned code. */
export const rmdIdOf = ({ rmdId, scene }: Query): string | undefined =>
  rmdId || findRmdId(decodeQuery(scene));

/** Pages that take the query of a shared link from the store. */
const takers = [
  "/pages/example/index",
  "/pages/example/plan",
  "/pages/example/chat",
  "/pages/example/find-new",
  "/pages/example/my",
  "/pages/find/find",
];

/** What the store keeps for the shared page; undefined for all others. */
export const queryToKeep = (fullPath: string): Query | undefined =>
  takers.some((path) => fullPath.includes(path)) ? parseQuery(splitUrl(fullPath).query) : undefined;
