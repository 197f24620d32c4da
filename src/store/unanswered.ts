import { serverTime, timeBetween } from "@/api/serverClock";
import { storage } from "@/settings/storage";
import type { Sent, SentOnce, Unanswered } from "@/types/sentOnce";
import { NOBODY, owner } from "./ownStorage";

const kept = () => storage.read("unanswered") ?? {};

/** What the user has sent and has no answer yet: it may stand on the server. */
export const unanswered = {
  /** By whom, only the user's record tells. */
  isThereAny: (name: keyof SentOnce) =>
    Object.values(kept()).some(({ paid, free }) => paid?.[name] || free?.[name]),

  read<Name extends keyof SentOnce>(name: Name): Sent<Name>[] {
    const { paid, free } = kept()[owner()] ?? {};
    return [paid?.[name], free?.[name]].filter((sent) => sent !== undefined);
  },

  remember: <Name extends keyof SentOnce>(name: Name, sent: Sent<Name>) =>
    write(name, sent.isPaid, sent),

  forget: <Name extends keyof SentOnce>(name: Name, { isPaid }: Sent<Name>) => write(name, isPaid),
};

function write<Name extends keyof SentOnce>(name: Name, isPaid: boolean, sent?: Sent<Name>) {
  const own = kept()[owner()];
  const kind = isPaid ? "paid" : "free";
  const changed = { ...own, [kind]: { ...own?.[kind], [name]: sent } };
  storage.write("unanswered", { ...kept(), [owner()]: changed });
}

/** For a day, nobody must pay for it again. */
export const mayHaveCost = ({ isPaid, since }: Sent<keyof SentOnce>) =>
  isPaid && timeBetween(since, serverTime(), "day") < 1;

/**
 * What was sent since the sign-in gets its user's name. Of what others have left, only what may have
 * cost something stays: whoever comes back must not pay twice.
 */
export function claimUnanswered(userId: string) {
  const { [NOBODY]: nobodys, [userId]: own, ...others } = kept();
  const left = Object.entries(others).map(([id, { paid = {} }]): [string, Unanswered] => [
    id,
    { paid: Object.fromEntries(Object.entries(paid).filter(([, sent]) => mayHaveCost(sent))) },
  ]);
  storage.write("unanswered", {
    ...Object.fromEntries(left),
    [userId]: {
      paid: { ...own?.paid, ...nobodys?.paid },
      free: { ...own?.free, ...nobodys?.free },
    },
  });
}

/** Forgets what was sent by somebody who never became known. */
export function dropNobodysUnanswered() {
  const { [NOBODY]: _, ...others } = kept();
  storage.write("unanswered", others);
}
