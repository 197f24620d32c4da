import { $utils } from "@/common/ults";
import type { OpenMode, Route } from "@/common/ults/routing";
import { currentUrl } from "@/platform/pages";

/** The page that a notification or shortcut has opened since the app came to the front. */
let tapped: string | undefined;

export const tappedUrl = () => tapped;

export function openTapped(page: Route, mode?: OpenMode) {
  if ($utils.uniRouter(page, mode)) tapped = currentUrl();
}

export function forgetTapped() {
  tapped = undefined;
}
