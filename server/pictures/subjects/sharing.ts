/*
 * Draws what a member shares: the certificate, numbered posters and the signs of the ways to
 * share. The certificate is fixed, while posters are drawn elsewhere from a number in the name.
 */
import { thing } from "../art";
import { poster } from "../poster";
import { badge, type Drawing } from "../shapes";
import type { Pictures } from "../words";

/** What a member shares of her certificate. */
const familyDietitian: Drawing = {
  width: 750,
  height: 520,
  body: `<path fill="#fff8e8" d="M0 0h750v520H0z"/><rect x="24" y="24" width="702" height="472" rx="16" fill="none" stroke="#e0b75a" stroke-width="6"/>${thing("sports-medal", 305, 60, 140)}<g font-family="sans-serif" text-anchor="middle" fill="#8a6212"><text x="375" y="290" font-size="60" font-weight="700">家庭营养师</text><text x="375" y="356" font-size="32">认证证书</text><text x="375" y="436" font-size="26">认证时间：2021-07-10</text></g>`,
};

/**
 * The last character alone picks the poster, so poster-Share3 asks for 3 and poster-Share12 for 2;
 * it has to be a digit to give a number.
 */
export const pictures: Pictures = [
  [/^share-identify/, () => familyDietitian],
  [/^poster-(Share|product)/, (name) => poster(Number(name.slice(-1)), { images: [] })],
  [/share-wx|wechat/, () => badge("messages-square", "#07c160")],
  [/share-friend|moment/, () => badge("aperture", "#ffb020")],
  [/share-h5|copy-url/, () => badge("link", "#4c8dff")],
  [/share-save|download/, () => badge("download", "#00c179")],
];
