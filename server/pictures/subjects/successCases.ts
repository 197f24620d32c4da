import { thing } from "../art";
import { landscape, seedOf } from "../shapes";
import type { Pictures } from "../words";

/** The same person before a quiet view, broader before than after. */
function figure(name: string, breadth: number) {
  const person = thing("woman-standing-light", -230, 70, 460);
  return landscape(
    480,
    600,
    seedOf(name.replace(/\D/g, "")),
    `<g transform="translate(240 40) scale(${breadth} 1)">${person}</g>`,
  );
}

export const pictures: Pictures = [
  [/figure-before/, (name) => figure(name, 1.3)],
  [/figure-after/, (name) => figure(name, 0.95)],
];
