import { UNREADABLE } from "./replyRules";

/** What the user has read of lost answers since he last did something. */
const told = new Set<string>();
for (const deed of ["pointerup", "keydown", "popstate"]) {
  addEventListener(deed, () => told.clear(), true);
}

/** What the app tries again by itself may fail again and again: its text is news once. */
export function isOldNews(text: string): boolean {
  if (!text.includes(UNREADABLE)) return false;
  const isOld = told.has(text);
  told.add(text);
  return isOld;
}
