/*
 * Draws household and sports goods as SVG constants, all on the same square canvas and built once
 * on loading. Within a drawing later shapes cover earlier ones, so the order of the paths decides
 * what lies in front.
 */
import { thing } from "./art";
import type { Drawing } from "./shapes";

/**
 * Coordinates run from 0 to 160 both ways; what lies beyond is outside the picture.
 */
const ware = (body: string): Drawing => ({ width: 160, height: 160, body });

/** With two walls, and tea in it. */
export const glass = ware(
  `<path d="M32 16h96l-11 116a14 14 0 0 1-14 12H57a14 14 0 0 1-14-12z" fill="#e3f3fa" stroke="#9fcfe4" stroke-width="5"/><path d="M47 52h66l-7 68a10 10 0 0 1-10 9H64a10 10 0 0 1-10-9z" fill="#e9a54a"/><path d="M56 64l5 48" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".6"/>`,
);

/**
 * The roll comes after the cloth and reaches from 24 down to 60, so it hides the cloth's upper
 * edge at 44.
 */
export const towel = ware(
  `<rect x="26" y="44" width="108" height="92" rx="8" fill="#a6cff5"/><path d="M26 100h108M26 114h108" stroke="#fff" stroke-width="6"/><rect x="20" y="24" width="120" height="36" rx="18" fill="#6fa9e6"/><circle cx="122" cy="42" r="10" fill="none" stroke="#fff" stroke-width="4"/>`,
);

/**
 * The post is drawn first: the display then covers its upper end and the deck its foot.
 */
export const treadmill = ware(
  `<path d="M124 118L104 36" stroke="#8fa1ad" stroke-width="11" stroke-linecap="round"/><path d="M106 62H66" stroke="#8fa1ad" stroke-width="9" stroke-linecap="round"/><rect x="74" y="18" width="48" height="28" rx="7" fill="#41505c"/><rect x="82" y="25" width="32" height="12" rx="3" fill="#7fe0c0"/><rect x="10" y="114" width="138" height="24" rx="12" fill="#41505c"/><rect x="20" y="110" width="92" height="10" rx="5" fill="#22bfa3"/>`,
);

/**
 * The apple ends at 74, which is 6 plus 68, while the pan begins at 68. Drawn later, the pan hides
 * the apple's lowest part, so that it seems to lie in it.
 */
export const kitchenScale = ware(
  `${thing("red-apple", 46, 6, 68)}<path d="M16 68h128l-14 18H30z" fill="#cfd9de"/><rect x="66" y="84" width="28" height="12" fill="#9fb0b8"/><path d="M34 94h92l14 46a6 6 0 0 1-6 8H26a6 6 0 0 1-6-8z" fill="#22bfa3"/><rect x="52" y="108" width="56" height="26" rx="6" fill="#eafaf5"/><text x="80" y="128" font-size="19" font-weight="700" font-family="sans-serif" text-anchor="middle" fill="#00604a">150g</text>`,
);

/**
 * The jug covers the ends of the handle, and the lid and the base then cover the jug's edges.
 */
export const blender = ware(
  `<path d="M104 30h20v40h-22" stroke="#9fcfe4" stroke-width="8" stroke-linejoin="round" fill="none"/><path d="M50 16h60l-9 78H59z" fill="#e3f3fa" stroke="#9fcfe4" stroke-width="5"/><path d="M55 46h50l-5 45H60z" fill="#7ccf8f"/><rect x="46" y="6" width="68" height="13" rx="6" fill="#41505c"/><path d="M56 94h48l12 46a6 6 0 0 1-6 8H50a6 6 0 0 1-6-8z" fill="#f0654a"/><circle cx="80" cy="122" r="9" fill="#fff"/>`,
);
