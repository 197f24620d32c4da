/*
 * Builds most of the menu's pictures from a table of names and things, then adds two that are
 * drawn otherwise.
 */
import { badge, bathroomScale, object } from "../shapes";
import type { Pictures } from "../words";

const things: Record<string, string> = {
  "my-course": "house-with-garden",
  questionnaire: "clipboard",
  "my-roast": "loudspeaker",
  "set-remind": "alarm-clock",
  feedback: "control-knobs",
  "business-consulting": "handshake",
  "setfeedback-learn-icon": "books",
  "setfeedback-meal-icon": "green-apple",
};

/**
 * Names go into the pattern unescaped, so a new one must be free of signs that mean something
 * there.
 */
const menu: Pictures = Object.entries(things).map(([name, thing]) => [
  new RegExp(`^${name}$`),
  () => object(thing),
]);

export const pictures: Pictures = [
  ...menu,
  [/^setfeedback-weight-icon$/, bathroomScale],
  [/^reward-message/, () => badge("bell-ring", "#3ccf9a")],
];
