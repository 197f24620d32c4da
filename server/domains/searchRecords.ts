import { randomUUID } from "node:crypto";
import { $baseUrl } from "@/api/baseUrl";
import type { SearchKind, SearchRecord } from "@/types/searchRecord";
import { on } from "../api";
import { each } from "../records";
import type { Member } from "./members";

const MOST = 20;

const kept = each(() => new Map<string, SearchRecord[]>());

const recordsOf = (member: Member, kind: string) => kept(member).get(kind) ?? [];

/** To be called at the first page of a search. The newest stands first, and each text once. */
export function noteSearch(member: Member | undefined, kind: SearchKind, text: string) {
  const content = text.trim();
  if (!member || !content) return;
  const others = recordsOf(member, kind).filter((record) => record.content !== content);
  kept(member).set(kind, [{ id: randomUUID(), content }, ...others].slice(0, MOST));
}

export const handlers = [
  on($baseUrl.getUserSearchRecord).forMember(({ member, data }) => recordsOf(member, data.type)),

  /** One record by its id, or all of a kind. */
  on($baseUrl.deleteUserSearchRecord).forMember(({ member, data }) => {
    for (const [kind, records] of kept(member)) {
      const isGone = ({ id }: SearchRecord) => ("id" in data ? id === data.id : kind === data.type);
      kept(member).set(
        kind,
        records.filter((record) => !isGone(record)),
      );
    }
  }),
];
