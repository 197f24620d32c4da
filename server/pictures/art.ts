import { createRequire } from "node:module";
import type { IconifyJSON } from "@iconify/types";

const load = createRequire(import.meta.url);

let sets: { things: IconifyJSON; lines: IconifyJSON } | undefined;

/** Read when the first picture is drawn: they are large. */
const iconSets = () =>
  (sets ??= {
    things: load("@iconify-json/fluent-emoji-flat/icons.json"),
    lines: load("@iconify-json/lucide/icons.json"),
  });

const bodyOf = (set: IconifyJSON, name: string): string => {
  const icon = set.icons[name] ?? set.icons[set.aliases?.[name]?.parent ?? ""];
  if (!icon) throw new Error(`No drawing is called ${name}`);
  return icon.body;
};

/** A coloured drawing of a thing or a person, in a square of the given size. */
export const thing = (name: string, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size / 32})">${bodyOf(iconSets().things, name)}</g>`;

/** A line drawing of one colour. */
export const line = (name: string, x: number, y: number, size: number, colour: string) =>
  `<g transform="translate(${x} ${y}) scale(${size / 24})" color="${colour}">${bodyOf(iconSets().lines, name)}</g>`;

/** The same, with its areas in that colour too. */
export const filled = (...drawing: Parameters<typeof line>) =>
  line(...drawing).replaceAll('fill="none"', 'fill="currentColor"');
