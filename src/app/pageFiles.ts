import type { Component } from "vue";

/** The code of every page but the first, and of the sub-window pages. */
export const pageFiles = {
  ...import.meta.glob<{ default: Component }>([
    "/src/pages/**/*.vue",
    "!/src/pages/**/{components,popup}/**",
    "!/src/pages/**/*.gallery.vue",
    "!/src/pages/example/index.vue",
  ]),
  ...import.meta.glob<{ default: Component }>(
    "/src/pages/chat/index/components/msg-template/video-player.vue",
  ),
};
