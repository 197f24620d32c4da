/*
 * Adds the behaviour and message receipts that the app sends to the journal, and answers whether
 * receiving is switched on, which is always yes, and whether both of a session's channels are
 * open.
 */
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../api";
import { journal } from "../journal";

/** What the app reports of its own accord. */
export const handlers = [
  on($baseUrl.bdLog_saveDBlog).forAnyone(({ member, data }) => {
    // Without a sign-in, the entry is kept with an undefined `userId`.
    journal().push({ kind: "behaviour", userId: member?.id, entry: data });
  }),

  on($baseUrl.messageInform_chatLogReceive_getSwitch).forMember(() => true),

  on($baseUrl.messageInform_chatLogReceive_receive).forMember(({ member, data }) => {
    journal().push({ kind: "receipt", userId: member.id, entry: data });
  }),

  on($baseUrl.getTokenOnLineStatus).forMember(
    ({ session }) => session.chat.isOpen && session.notice.isOpen,
  ),
];
