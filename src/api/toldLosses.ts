import { onceSlotIsFree, shownToast } from "@/platform/overlays";
import { UNREADABLE } from "./replyRules";

/** What was lost since the user last did something, by its address, and what he has read of it. */
const lost = new Set<string>();
const told = new Set<string>();
/** The next text is told, though others had the same. */
let isNews = false;

for (const deed of ["pointerup", "pointercancel", "keydown", "popstate"]) {
  addEventListener(deed, forget, true);
}
function forget() {
  lost.clear();
  told.clear();
}

/** Called for each lost answer. */
export function noteLoss(address: string) {
  isNews = !lost.has(address);
  lost.add(address);
}

export function expectNews() {
  isNews = true;
}

const tellsOfLoss = (text: string) => text.includes(UNREADABLE);

/**
 * What the app tries again by itself may fail again and again: the user is told once, and not before
 * he has read what else he is being told. "打卡成功" would pass for a failure otherwise.
 */
export function tellOnce(text: string, tell: () => void) {
  if (!tellsOfLoss(text)) return tell();
  if (told.has(text) && !isNews) return;
  told.add(text);
  isNews = false;
  const shown = shownToast();
  if (shown && !tellsOfLoss(shown)) onceSlotIsFree(tell);
  else tell();
}
