import { gzipSync } from "node:zlib";
import type { Plugin, Rolldown } from "vite";

export const LIMIT_KB = 130;

const sizeOf = (file: Rolldown.OutputChunk | Rolldown.OutputAsset | undefined) =>
  file ? gzipSync(file.type === "chunk" ? file.code : file.source).length : 0;

/**
 * Prints what it costs to open the app, and fails a build in which it costs too much. Counted are
 * the scripts and styles of the given modules (the entry and the first page), with all that these
 * import statically.
 */
export const startupBudget = (modules: string[]): Plugin => ({
  name: "startup-budget",
  apply: "build",
  generateBundle: {
    order: "post",
    handler(_options, bundle) {
      const files = new Set<string>();

      function add(name: string) {
        const chunk = bundle[name];
        if (files.has(name) || chunk?.type !== "chunk") return;
        files.add(name);
        for (const style of chunk.viteMetadata?.importedCss ?? []) files.add(style);
        for (const imported of chunk.imports) add(imported);
      }

      for (const chunk of Object.values(bundle)) {
        if (chunk.type !== "chunk") continue;
        if (modules.some((id) => chunk.moduleIds.includes(id))) add(chunk.fileName);
      }
      if (files.size === 0) return; // another app is built

      const bytes = [...files].reduce((sum, name) => sum + sizeOf(bundle[name]), 0);
      const kb = Math.ceil(bytes / 1024);
      const figure = `The app opens with ${kb} KB, compressed; ${LIMIT_KB} KB are allowed.`;
      if (kb > LIMIT_KB) this.error(figure);
      this.info(figure);
    },
  },
});
