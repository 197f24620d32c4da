import type { Plugin } from "postcss";

/** Turns layout units into CSS: `--rpx` is the width of the app divided by 750. */
export const rpxToCss: Plugin = {
  postcssPlugin: "rpx-to-css",
  Declaration(declaration) {
    if (!declaration.value.includes("rpx")) return;
    declaration.value = declaration.value.replace(
      /(-?\d*\.?\d+)rpx\b/g,
      (_, units: string) => `calc(var(--rpx) * ${units})`,
    );
  },
};
