import { createApp } from "vue";
import { createPinia } from "pinia";
import "@/platform/base.css";
import "@/look.css";
import { $utils } from "@/common/ults";
import { readCommaAsPoint } from "@/platform/decimalPoint";
import { followScreenSize } from "@/platform/layout";
import { reloadLostPictures } from "@/platform/lostPictures";
import { installPageTable, splitUrl } from "@/platform/pages";
import { appConfig } from "@/settings/appConfig";
import { routeTable } from "@/settings/routeTable";
import { startStore } from "@/store";
import App from "./App.vue";
import { loadPage } from "./app/loadPage";
import { logErrors } from "./app/logErrors";
import { installSharedMembers } from "./app/sharedMembers";
import { startPhone } from "./app/startPhone";

/** The first page has its data by then, even on a slow line. */
const TABS_AFTER_MS = 5000;

/** A function, since what loads later imports from this file's chunk, and would wait for its end. */
async function main() {
  followScreenSize();
  reloadLostPictures();
  readCommaAsPoint();
  await Promise.all([startPhone(), loadFirstPage()]);
  const pageTable = {
    rows: routeTable,
    window: appConfig.window,
    home: `/${appConfig.entryPagePath}`,
    load: loadPage,
  };
  installPageTable(
    import.meta.env.VITE_APP_ENV === "0"
      ? (await import("./gallery")).withGallery(pageTable)
      : pageTable,
  );

  const app = createApp(App).use(createPinia());
  logErrors(app);
  startStore($utils);
  installSharedMembers(app);
  app.mount("#app");
  setTimeout(loadTabs, TABS_AFTER_MS);
}

/** A slow line would keep each tab blank for seconds at its first tap. */
async function loadTabs() {
  for (const { path, meta, window } of routeTable) {
    if (!meta?.isTabBar) continue;
    const subWindows = window?.subWindows?.map((subWindow) => subWindow.path) ?? [];
    await Promise.all([path.slice(1), ...subWindows].map(loadPage)).catch(() => {});
  }
}

/** The start screen stands until the first page can be drawn. */
const loadFirstPage = () =>
  loadPage(splitUrl(location.hash.slice(2)).path || appConfig.entryPagePath).catch(() => {});

main().catch((failure) => {
  document.querySelector(".start button")?.removeAttribute("hidden");
  reportError(failure);
});
