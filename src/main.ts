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
installPageTable({
  rows: routeTable,
  window: appConfig.window,
  home: `/${appConfig.entryPagePath}`,
  load: loadPage,
});
createApp(App).use(createPinia()).mount("#app");
