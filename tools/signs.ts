import { createRequire } from "node:module";
import type { IconifyJSON } from "@iconify/types";
import { normalizePath, type Plugin } from "vite";

const load = createRequire(import.meta.url);
/** Within the set's package, so that the build lists its licence. */
const id = `${normalizePath(load.resolve("@iconify-json/lucide"))}?signs`;

/** Offers the app the named signs alone: the whole set weighs more than the app. */
export const signs = (names: readonly string[]): Plugin => ({
  name: "signs",
  resolveId: (source) => (source === "virtual:signs" ? id : undefined),
  load: (source) =>
    source === id ? `export default ${JSON.stringify(shapesOf(names))}` : undefined,
});

function shapesOf(names: readonly string[]) {
  const { icons, aliases }: IconifyJSON = load("@iconify-json/lucide/icons.json");
  return Object.fromEntries(
    names.map((name) => {
      const sign = icons[name] ?? icons[aliases?.[name]?.parent ?? ""];
      if (!sign) throw new Error(`The set has no sign called ${name}`);
      return [name, sign.body.replace(/<\/?g[^>]*>| (fill|stroke[\w-]*)="[^"]*"/g, "")];
    }),
  );
}
