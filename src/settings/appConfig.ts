import type { WindowSettings } from "@/platform/pages";
import { routeTable } from "./routeTable";
import { tabBar } from "./tabBar";

/** Where every page's window starts from. */
const window = {
  navigationBarTitleText: "Tarvina减脂",
  navigationBarTextStyle: "black",
  navigationBarBackgroundColor: "#FFFFFF",
  backgroundColor: "#FFFFFF",
  bounce: "none",
} as const satisfies WindowSettings;

export const appConfig = {
  appname: "Tarvina",
  pages: routeTable.map((row) => row.path.slice(1)),
  entryPagePath: "pages/example/index",
  window,
  tabBar,
  // For a shell that packs the app. In a browser, `src/platform/` keeps to the same.
  /** Milliseconds. */
  networkTimeout: { request: 60000, connectSocket: 60000, uploadFile: 60000, downloadFile: 60000 },
  splashscreen: { alwaysShowBeforeRender: true, autoclose: false },
  darkmode: false,
} as const;
