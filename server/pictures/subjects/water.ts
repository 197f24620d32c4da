/*
 * Matches name patterns for drinking water to a wave, a cup, a badge or a droplet.
 */
import { badge, cup, object, wave } from "../shapes";
import type { Pictures } from "../words";

export const pictures: Pictures = [
  [/cup-wave/, () => wave],
  [/cup-bg/, () => cup],
  [/drink-plus-icon/, () => badge("plus", "#35a5d6")],
  [/drink-record-icon|life-record-water/, () => object("droplet")],
];
