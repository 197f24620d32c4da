import { back, navigate, openPages, redirect, relaunch, switchTab } from "@/platform/pages";
import { routeTable } from "@/settings/routeTable";
import { isSignedIn } from "@/settings/storage";
import { useUserStore } from "@/store";
import type { UserObject } from "@/types/userObject";
import { findWebLink, webPageUrl } from "../webLink";
import { bdLog } from "./behaviourLog";

const HOME = "/pages/example/index";
const tabPaths = new Set(routeTable.filter((row) => row.meta?.isTabBar).map((row) => row.path));

/** A path may come from the server, and be missing. */
export interface Route {
  url?: string | null;
}

const moves = { navigate, redirect, reLaunch: relaunch, switch: switchTab };
export type OpenMode = keyof typeof moves;

/**
 * Opens a page of the app or a web address. A tab page is switched to, whatever the mode. False:
 * there is no such page, and nothing has changed.
 */
export function uniRouter(route: Route | null | undefined, mode: OpenMode = "navigate"): boolean {
  const url = route?.url;
  if (typeof url !== "string") return switchTab(HOME);
  const [path = ""] = url.split("?");
  const link = findWebLink(url);
  if (tabPaths.has(path)) return switchTab(url);
  if (link) return navigate(webPageUrl(link));
  return moves[mode](url);
}

/** `uniRouter` for signed-in users; others are asked to sign in, which is no move. */
export function pathRouter(route: Route, needLogin = true, mode?: OpenMode): boolean {
  if (!needLogin || isSignedIn()) return uniRouter(route, mode);
  useUserStore().LOGIN_TIP(true);
  return false;
}

/** Goes back; from a page with nothing beneath, to `backBasePath` or home. */
export function pathRouterBack(backBasePath = ""): boolean {
  return openPages().length > 1 ? back() : uniRouter({ url: backBasePath || HOME }, "reLaunch");
}

/** Opens the page of the person whose head picture was tapped. */
export function toPersonalHomePage({
  userObjectType,
  userObjectId,
  userObjectNickName,
  pageName,
}: Omit<UserObject, "userObjectImagePath"> & { pageName?: string }) {
  const isDietitian = userObjectType === "Dietitian";
  bdLog({
    regionList: ["discover", "dynamic"],
    regionNameList: ["发现", "成长日记"],
    requestWay: 0,
    type: "Touch",
    typeName: "点击",
    typeText: `${isDietitian ? "营养教练" : "普通用户"}头像-${userObjectNickName}`,
    pageName,
  });
  uniRouter({
    url: isDietitian
      ? `/pages/my/dietitian-edit/dietitian-edit?id=${userObjectId}`
      : `/pages/find/home-page/home-page?id=${userObjectId}`,
  });
}
