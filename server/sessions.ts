import { randomUUID } from "node:crypto";
import type { ChatItem } from "@/types/chat";
import type { CommonMsg, Heartbeat } from "@/types/commonMsg";
import type { PushPayload } from "@/types/push";
import type { Member } from "./domains/members";
import { Lines } from "./lines";
import { shared } from "./records";
import { refuse } from "./refusal";

/** One phone on which a member is signed in. */
export interface Session {
  readonly token: string;
  readonly member: Member;
  /** The phone's id at the push service; empty while unknown. */
  clientId: string;
  /** Chat messages are also sent as pushes. */
  pushesChat: boolean;
  readonly chat: Lines<ChatItem | Heartbeat>;
  readonly notice: Lines<CommonMsg | Heartbeat>;
}

const sessions = shared(() => new Map<string, Session>());

export const findSession = (token: unknown) =>
  typeof token === "string" ? sessions().get(token) : undefined;

export function requireSession(token: unknown): Session {
  const session = findSession(token);
  if (!session) throw refuse("登录已失效，请重新登录", 401);
  return session;
}

export const sessionsOf = (member: Member) =>
  [...sessions().values()].filter((session) => session.member === member);

export function openSession(member: Member, clientId: string): Session {
  const session: Session = {
    token: randomUUID(),
    member,
    clientId: "",
    pushesChat: true,
    chat: new Lines(),
    notice: new Lines(),
  };
  sessions().set(session.token, session);
  takePhone(session, clientId);
  return session;
}

/** Sends the pushes to this phone, which gets those of its last user alone. */
export function takePhone(session: Session, clientId: string) {
  for (const other of sessions().values()) {
    if (other.clientId === clientId) other.clientId = "";
  }
  session.clientId = clientId;
}

export function endSession(session: Session) {
  sessions().delete(session.token);
  session.chat.close();
  session.notice.close();
}

export function endAllSessions() {
  for (const session of sessions().values()) endSession(session);
}

/** Signs a member in on one phone and out on every other, which is told. Gives the token. */
export function signIn(member: Member, clientId: string): string {
  for (const session of sessionsOf(member)) {
    if (session.clientId !== clientId || !clientId) {
      session.notice.send({
        id: randomUUID(),
        type: 19,
        typeName: "账号下线通知",
        typeEnglish: "forcedOffline",
        userId: member.id,
      });
    }
    endSession(session);
  }
  return openSession(member, clientId).token;
}

const pushLines = new Map<string, Lines<{ payload: PushPayload }>>();

/** The push service's lines to the phone with this client id. */
export function pushLinesTo(clientId: string) {
  const lines = pushLines.get(clientId) ?? new Lines();
  pushLines.set(clientId, lines);
  return lines;
}
