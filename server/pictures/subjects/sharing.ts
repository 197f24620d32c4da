import { poster } from "../poster";
import { badge } from "../shapes";
import type { Pictures } from "../words";

export const pictures: Pictures = [
  [/^poster-(Share|product)/, (name) => poster(Number(name.slice(-1)), { images: [] })],
  [/share-(wx|identify)|wechat/, () => badge("messages-square", "#07c160")],
  [/share-friend|moment/, () => badge("aperture", "#ffb020")],
  [/share-h5|copy-url/, () => badge("link", "#4c8dff")],
  [/share-save|download/, () => badge("download", "#00c179")],
];
