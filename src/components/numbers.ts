/** Whole numbers, both ends included. */
export const numbers = (from: number, to: number): number[] =>
  Array.from({ length: Math.max(to - from + 1, 0) }, (_, place) => from + place);
