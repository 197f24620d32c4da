import { badge, filledIcon, icon, object } from "../shapes";
import type { Pictures } from "../words";

/** Signs that lie over a video. */
export const pictures: Pictures = [
  [/^thumb-up$/, () => filledIcon("thumbs-up", "#fff")],
  [/^message$/, () => filledIcon("message-circle", "#fff")],
  [/^share$/, () => icon("share-2", "#fff")],
  [/^video-follow$/, () => badge("plus", "#ff4d5e")],
  [/^video-location$/, () => icon("map-pin", "#fff")],
  [/^find-heart-active/, () => filledIcon("heart", "#ff4d5e")],
  [/^find-heart-icon/, () => filledIcon("heart", "#fff")],
  [/^find-comment-icon/, () => filledIcon("message-circle", "#fff")],
  [/^find-collection-active/, () => filledIcon("star", "#ffb020")],
  [/^find-collection-icon/, () => filledIcon("star", "#fff")],
  [/^find-forward-icon/, () => filledIcon("forward", "#fff")],
  [/^find-comment-heart/, () => icon("heart", "#666")],
  [/^find-video-tag-close/, () => badge("x", "rgb(0 0 0 / .5)")],
  [/^video-search-video/, () => badge("play", "rgb(0 0 0 / .4)")],
  [/^product-bmi-calculator/, () => object("abacus")],
];
