import { posix } from "node:path";
import type { Plugin } from "vite";

/**
 * Moves fonts out of the styles that carry them inlined, as the ready-made controls do. A browser
 * loads a font's file only once a page shows one of its signs.
 */
export const fontFiles: Plugin = {
  name: "font-files",
  apply: "build",
  generateBundle(_options, bundle) {
    for (const file of Object.values(bundle)) {
      if (file.type !== "asset" || !file.fileName.endsWith(".css")) continue;
      file.source = file.source
        .toString()
        .replace(/url\(data:font\/(\w+);[^,)]*base64,([^)]+)\)/g, (_url, kind, data) => {
          const font = this.emitFile({
            type: "asset",
            name: `font.${kind}`,
            source: Buffer.from(data, "base64"),
          });
          return `url(${posix.relative(posix.dirname(file.fileName), this.getFileName(font))})`;
        })
        .replace(/,\s*url\(\/\/[^)]+\)\s*format\([^)]+\)/g, ""); // the same font at a stranger's
    }
  },
};
