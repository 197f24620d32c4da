/** How near the next section counts as there already, in px. */
const MARGIN = 10;

/**
 * The section that is read at this offset. `starts` are those of the second and the third; just
 * before the second, `marked` stays.
 */
export function sectionAt(offset: number, [second, third]: [number, number], marked: number) {
  if (offset >= third - MARGIN) return 2;
  if (offset >= second) return 1;
  return offset < second - MARGIN ? 0 : marked;
}
