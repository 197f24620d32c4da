import { hideLoading, showLoading } from "@/platform/overlays";
import {
  back,
  moveAfter,
  openPages,
  relaunch,
  renewPages,
  switchTab,
  topPage,
  type OpenedPage,
} from "@/platform/pages";

/** How long a sign-in waits for the user's record before it leads on without. */
const PATIENCE_MS = 5000;
/** Only a slow line shows that it does. */
const QUIET_MS = 300;

interface Arrival {
  fetchRecord(): Promise<unknown>;
  /** Asked once the record is there, or too late. */
  isAnotherUser(): boolean;
}

/** Leads on from the page on which a sign-in succeeded, to where it was asked for. */
export async function leaveSignIn({ fetchRecord, isAnotherUser }: Arrival) {
  const page = topPage();
  const beneath = openPages().at(-2)?.route;
  if (beneath?.startsWith("pages/example/")) {
    relaunch(`/${beneath}`);
    return;
  }
  const isHome = !beneath || beneath === "pages/login/sign-in/sign-in";
  await waitFor(fetchRecord(), page);
  if (isAnotherUser()) renewPages(page);
  if (page) await moveAfter(page, 0, isHome ? () => switchTab("/pages/example/index") : back);
}

/** Stays where the app is, after a sign-in in another tab of the browser. */
export async function followSignIn({ fetchRecord, isAnotherUser }: Arrival) {
  await waitFor(fetchRecord());
  if (isAnotherUser()) renewPages();
}

/** Pages ask again for a record that is missing. */
async function waitFor(record: Promise<unknown>, page?: OpenedPage) {
  const mask = setTimeout(() => showLoading({ mask: true }), QUIET_MS);
  await Promise.race([
    record.catch(() => {}),
    new Promise((resolve) => setTimeout(resolve, PATIENCE_MS)),
    new Promise<void>((resolve) => page?.hook("unload", resolve)),
  ]);
  clearTimeout(mask);
  hideLoading();
}
