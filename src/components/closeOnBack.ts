import { onBackPress } from "@/platform/pages";

/** Lets the phone's back key close what is open over a page, in place of the page itself. */
export function closeOnBack(isOpen: () => boolean, close: () => void) {
  onBackPress(() => {
    if (!isOpen()) return false;
    close();
    return true;
  });
}
