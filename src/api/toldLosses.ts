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

/** What the app tries again by itself may fail again and again: the user is told once. */
export function tellOnce(text: string, tell: () => void) {
  if (text.includes(UNREADABLE)) {
    if (told.has(text) && !isNews) return;
    told.add(text);
    isNews = false;
  }
  tell();
}
