interface Span {
  left: number;
  width: number;
}

/** How far a strip scrolls to show one of its tabs in the middle, in px. */
export const scrollToCentre = (tab: Span, strip: Span): number =>
  Math.max(tab.left - strip.left - (strip.width - tab.width) / 2, 0);
