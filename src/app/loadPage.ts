import type { Component } from "vue";

const pages = import.meta.glob<{ default: Component }>([
  "/src/pages/**/*.vue",
  "!/src/pages/**/components/**",
  "!/src/pages/**/*.gallery.vue",
]);
const subWindows = import.meta.glob<{ default: Component }>(
  "/src/pages/chat/index/components/msg-template/video-player.vue",
);

/** The code of a page or sub-window page; a page that isn't built yet says so by its title. */
export async function loadPage(path: string): Promise<Component> {
  const file = `/src/${path.replace(/^\.\//, "")}.vue`;
  const load = pages[file] ?? subWindows[file] ?? (() => import("./UnbuiltPage.vue"));
  return (await load()).default;
}
