import { serverTime, timeBetween } from "@/api/serverClock";
import { storage } from "@/settings/storage";
import type { Sent, SentOnce } from "@/types/sentOnce";
import { NOBODY, owner } from "./ownStorage";

const kept = () => storage.read("unanswered") ?? {};

/** What the user has sent and has no answer yet: it may stand on the server. */
export const unanswered = {
  /** By whom, only the user's record tells. */
  isThereAny: (name: keyof SentOnce) => Object.values(kept()).some((own) => own[name]),

  read: <Name extends keyof SentOnce>(name: Name): Sent<Name> | undefined =>
    kept()[owner()]?.[name],

  write<Name extends keyof SentOnce>(name: Name, sent?: Sent<Name>) {
    storage.write("unanswered", { ...kept(), [owner()]: { ...kept()[owner()], [name]: sent } });
  },
};

/**
 * What was sent since the sign-in gets its user's name. Of what others have left, only what costs
 * something stays, for a day: whoever comes back must not pay twice.
 */
export function claimUnanswered(userId: string) {
  const { [NOBODY]: nobodys, [userId]: own, ...others } = kept();
  const isOpen = ({ isPaid, since }: Sent<keyof SentOnce>) =>
    isPaid && timeBetween(since, serverTime(), "day") < 1;
  const left = Object.entries(others).map(([id, sent]) => [
    id,
    Object.fromEntries(Object.entries(sent).filter(([, one]) => isOpen(one))),
  ]);
  storage.write("unanswered", { ...Object.fromEntries(left), [userId]: { ...own, ...nobodys } });
}

/** Forgets what was sent by somebody who never became known. */
export function dropNobodysUnanswered() {
  const { [NOBODY]: _, ...others } = kept();
  storage.write("unanswered", others);
}
