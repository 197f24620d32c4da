import { fileURLToPath } from "node:url";
import vue from "@vitejs/plugin-vue";
import { defineConfig } from "vite";
import { signNames } from "./src/components/sys-icon/signNames.ts";
import { fontFiles } from "./tools/fontFiles.ts";
import { homeScreen } from "./tools/homeScreen.ts";
import { rpxToCss } from "./tools/rpxToCss.ts";
import { signs } from "./tools/signs.ts";
import { startupBudget } from "./tools/startupBudget.ts";

const folder = (path: string) => fileURLToPath(new URL(path, import.meta.url));
const firstPage = folder("src/pages/example/index.vue");

export default defineConfig({
  plugins: [
    vue(),
    fontFiles,
    signs(signNames),
    homeScreen,
    startupBudget([folder("src/main.ts"), firstPage]),
  ],
  resolve: { alias: { "@": folder("src") } },
  envDir: folder("."),
  publicDir: folder("public"),
  css: { postcss: { plugins: [rpxToCss] } },
  build: {
    license: { fileName: "licences.md" },
    // Phones from 2021 on, whose system no longer renews its browser.
    target: ["chrome93", "safari15.4"],
    // In KB. The charts' engine is the largest, and comes with the first chart alone.
    chunkSizeWarningLimit: 550,
    // A slow machine would print a table of its build.
    rolldownOptions: { checks: { bundlerTimings: false } },
  },
});
