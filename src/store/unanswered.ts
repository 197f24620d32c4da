import { serverTime, timeBetween } from "@/api/serverClock";
import { storage } from "@/settings/storage";
import type { Sent, SentOnce, Unanswered } from "@/types/sentOnce";
import { NOBODY, owner } from "./ownStorage";

const kept = () => storage.read("unanswered") ?? {};

/** What the user has sent and has no answer yet: it may stand on the server. */
export const unanswered = {
  /** By whom, only the user's record tells. */
  isThereAny: (name: keyof SentOnce) => Object.values(kept()).some((own) => own[name]),

  read: <Name extends keyof SentOnce>(name: Name): Sent<Name> | undefined =>
    kept()[owner()]?.[name],

  /** Gives what forgets it again. What costs nothing takes no place of what may have cost something. */
  remember<Name extends keyof SentOnce>(name: Name, sent: Sent<Name>): () => void {
    const earlier = unanswered.read(name);
    if (earlier && isOpen(earlier) && !sent.isPaid) return () => {};
    write(name, sent);
    return () => unanswered.forget(name);
  },

  forget: (name: keyof SentOnce) => write(name),
};

function write<Name extends keyof SentOnce>(name: Name, sent?: Sent<Name>) {
  storage.write("unanswered", { ...kept(), [owner()]: { ...kept()[owner()], [name]: sent } });
}

/** It may have cost something: for a day, nobody must pay for it twice. */
const isOpen = ({ isPaid, since }: Sent<keyof SentOnce>) =>
  isPaid && timeBetween(since, serverTime(), "day") < 1;

const openOnes = (sent: Unanswered = {}): Unanswered =>
  Object.fromEntries(Object.entries(sent).filter(([, one]) => isOpen(one)));

/**
 * What was sent since the sign-in gets its user's name. Of what others have left, only what may have
 * cost something stays: whoever comes back must not pay twice.
 */
export function claimUnanswered(userId: string) {
  const { [NOBODY]: nobodys, [userId]: own, ...others } = kept();
  const left = Object.entries(others).map(([id, sent]) => [id, openOnes(sent)]);
  storage.write("unanswered", {
    ...Object.fromEntries(left),
    [userId]: { ...own, ...nobodys, ...openOnes(own) },
  });
}

/** Forgets what was sent by somebody who never became known. */
export function dropNobodysUnanswered() {
  const { [NOBODY]: _, ...others } = kept();
  storage.write("unanswered", others);
}
