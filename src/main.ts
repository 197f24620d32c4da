import { createApp } from "vue";
import { createPinia } from "pinia";
import "@/platform/base.css";
import { followScreenSize } from "@/platform/layout";
import { installPageTable } from "@/platform/pages";
import { appConfig } from "@/settings/appConfig";
import { routeTable } from "@/settings/routeTable";
import App from "./App.vue";
import { loadPage } from "./app/loadPage";
import { startPhone } from "./app/startPhone";

followScreenSize();
await startPhone();
const pageTable = {
  rows: routeTable,
  window: appConfig.window,
  home: `/${appConfig.entryPagePath}`,
  load: loadPage,
};
installPageTable(
  import.meta.env.DEV ? (await import("./gallery")).withGallery(pageTable) : pageTable,
);
createApp(App).use(createPinia()).mount("#app");
