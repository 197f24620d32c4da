/** Days without a weigh-in come as null or 0. */
export type Value = number | null | undefined;

export const known = (values: Value[]): number[] => values.filter((value) => !!value) as number[];

/** The places of the highest and the lowest value; of equal ones the later. */
export function extremesOf(values: Value[]): number[] {
  const numbers = known(values);
  if (numbers.length === 0) return [];
  return [Math.max(...numbers), Math.min(...numbers)].map((value) => values.lastIndexOf(value));
}

/** The places of the newest value, and of those before it that are as far apart as numbers need. */
export const spread = (values: Value[], distance: number): number[] =>
  values.reduceRight<number[]>(
    (places, value, place) =>
      value && (places.at(-1) ?? Infinity) - place >= distance ? [...places, place] : places,
    [],
  );

/** The first label, the middle one and the last. */
export const threeOf = (labels: string[]): string[] =>
  labels.map((label, place) => {
    const step = Math.max(Math.floor(labels.length / 2), 1);
    return place % step === 0 || place === labels.length - 1 ? label : "";
  });

/** The part of a chart's width that half a number may take up. */
const NEAR_EDGE = 0.06;

/** Lets the number over a point near an edge lean into the chart, or it would be cut. */
export function inwards(
  place: number,
  count: number,
): { align?: "left" | "right"; offset?: number[] } {
  const way = place / (count - 1); // of one point alone, not a number
  if (way < NEAR_EDGE) return { align: "left", offset: [-5, 0] };
  return way > 1 - NEAR_EDGE ? { align: "right", offset: [5, 0] } : {};
}
