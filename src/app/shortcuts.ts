import { nextTick } from "vue";
import { warn } from "@/platform/log";
import { openPages, switchTab } from "@/platform/pages";
import { phone } from "@/platform/phone";
import { shortcuts } from "@/settings/shortcuts";
import { isSignedIn } from "@/settings/storage";
import { useUserStore } from "@/store";
import { openTapped } from "./tappedPage";

/** The quick actions that the iOS app declares, by type. */
const quickActions = new Map([
  ...shortcuts.map(({ id, path }) => [id, path] as const),
  ["otherClock", "/pages/plan/life-record/life-record"],
]);

export const installShortcuts = () => phone.runtime.installShortcuts(shortcuts);

/** Android: opens the page of the launcher shortcut that brought the app up. */
export async function jumpMainActivity() {
  const path = phone.runtime.intentExtra("path");
  if (!path) return;
  await nextTick();
  if (openPage(path)) phone.runtime.removeIntentExtra("path");
}

/** iOS: opens the page of the quick action that brought the app up. */
export async function checkArguments() {
  if (phone.runtime.launcher() !== "shortcut") return;
  const launchArguments = phone.runtime.launchArguments();
  await nextTick();
  try {
    const { type } = JSON.parse(launchArguments);
    if (!quickActions.has(type)) warn("Unknown quick action", type);
    openPage(quickActions.get(type));
  } catch (error) {
    warn("Unreadable quick action", error);
  }
}

/** False: nobody is signed in, and the home tab asks for it. */
function openPage(url: string | undefined): boolean {
  if (isSignedIn()) {
    openTapped({ url });
    return true;
  }
  // Whoever comes back with an SMS code goes on signing in.
  const isSigningIn = openPages().at(-1)?.route.startsWith("pages/login/");
  if (!isSigningIn) {
    switchTab("/pages/example/index");
    useUserStore().LOGIN_TIP(true);
  }
  return false;
}
