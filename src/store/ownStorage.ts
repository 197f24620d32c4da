import type { Storage } from "@/platform/storage";
import { storage, type OwnedValues, type OwnValues } from "@/settings/storage";
import { useUserStore } from "./modules/user";

/** Whoever signs in is nobody until the user's record is there. */
export const NOBODY = "";

export const owner = () => useUserStore().userInfo?.id ?? NOBODY;
const kept = (): OwnedValues => storage.read("own") ?? {};

/**
 * What the app keeps on the phone for the signed-in user. What an earlier sign-in has left is there
 * once the user is known, if it was the same user's.
 */
export const ownStorage: Storage<OwnValues> = {
  read(key) {
    const entry = kept()[key];
    return entry?.userId === owner() ? entry.value : undefined;
  },
  write(key, value) {
    storage.write("own", { ...kept(), [key]: { userId: owner(), value } });
  },
  remove(key) {
    const { [key]: _, ...others } = kept();
    storage.write("own", others);
  },
};

/** What was written since the sign-in gets its user's name; what others have left is deleted. */
export function claimOwnValues(userId: string) {
  const claimed = Object.entries(kept())
    .filter(([, entry]) => [userId, NOBODY].includes(entry.userId))
    .map(([key, { value }]) => [key, { userId, value }]);
  storage.write("own", Object.fromEntries(claimed));
}

/** Deletes what was kept for somebody who never became known. */
export function dropNobodysValues() {
  const named = Object.entries(kept()).filter(([, { userId }]) => userId !== NOBODY);
  storage.write("own", Object.fromEntries(named));
}
