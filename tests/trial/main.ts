import { createApp } from "vue";
import "@/platform/base.css";
import AppScreen from "@/platform/AppScreen.vue";
import { startPhone } from "@/app/startPhone";
import { followScreenSize } from "@/platform/layout";
import * as overlays from "@/platform/overlays";
import * as pages from "@/platform/pages";

Object.assign(window, { pages, overlays });

const load = {
  viewer: () => import("./ViewerWindow.vue"),
  order: () => import("./OrderPage.vue"),
  other: () => import("./TrialPage.vue"),
};

async function start() {
  followScreenSize();
  await startPhone();
  const tab = { isTabBar: true, isQuit: true } as const;
  pages.installPageTable({
    rows: [
      { path: "/home", meta: tab },
      { path: "/plan", meta: tab },
      { path: "/note" },
      { path: "/form" },
      { path: "/order", window: { navigationStyle: "custom" } },
      { path: "/album", window: { subWindows: [{ id: "viewer", path: "viewer" }] } },
    ],
    window: { navigationBarTitleText: "Trial" },
    home: "/home",
    load: async (path) =>
      (await (path === "viewer" || path === "order" ? load[path] : load.other)()).default,
  });
  createApp(AppScreen).mount("#app");
}
void start();
