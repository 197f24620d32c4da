/** What scrolls as one: its lines, each with the places of the rows that stand in it. */
export type Track = number[][];

/** Rows side by side, line by line. */
export function inLines(count: number, columns: number): Track {
  return Array.from({ length: Math.ceil(count / columns) }, (_, line) => {
    const first = line * columns;
    const length = Math.min(columns, count - first);
    return Array.from({ length }, (_, column) => first + column);
  });
}

/** A track for each column: every row goes to the one that is the shortest, the left of equals. */
export function inColumns(heights: number[], columns: number): Track[] {
  const tracks = Array.from({ length: columns }, () => ({ height: 0, lines: [] as Track }));
  heights.forEach((height, place) => {
    const shortest = tracks.reduce((left, right) => (right.height < left.height ? right : left));
    shortest.height += height;
    shortest.lines.push([place]);
  });
  return tracks.map(({ lines }) => lines);
}
