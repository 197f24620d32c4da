import type { Plugin } from "vite";
import { shortcuts } from "../src/settings/shortcuts.ts";

const file = "manifest.webmanifest";

const icon = (src: string, size: number, purpose = "any") => ({
  src: src.replace(/^\//, ""),
  sizes: `${size}x${size}`,
  type: "image/png",
  purpose,
});

/** Addresses are relative: the app may stand in a folder of its host. */
const manifest = {
  name: "Tarvina减脂",
  short_name: "Tarvina",
  lang: "zh-CN",
  start_url: "./",
  scope: "./",
  display: "standalone",
  orientation: "portrait",
  theme_color: "#ffffff",
  background_color: "#ffffff",
  icons: [
    icon("static/logo.png", 192),
    icon("static/logo-large.png", 512),
    icon("static/logo-full.png", 512, "maskable"),
  ],
  shortcuts: shortcuts.map(({ title, path, icon: src }) => ({
    name: title,
    url: `./?path=${encodeURIComponent(path)}`,
    icons: [icon(src, 144)],
  })),
};

/** Lets people put the app on their phone's home screen, from where it opens like any other. */
export const homeScreen: Plugin = {
  name: "home-screen",
  apply: "build",
  transformIndexHtml: () => [
    { tag: "link", attrs: { rel: "manifest", href: file }, injectTo: "head" },
  ],
  generateBundle() {
    this.emitFile({ type: "asset", fileName: file, source: JSON.stringify(manifest) });
  },
};
