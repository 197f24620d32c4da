import { tickOfTens, type RulerMark } from "../scroll-ruler/rulerMark";

interface RulerKind {
  /** Width of a value, in layout units. */
  width: number;
  /** The highest number is a value too. */
  includesMax?: true;
  tick: (value: number) => RulerMark["tick"];
  /** Every so many numbers, one is written out. */
  labelEvery: number;
  isLabelLarge?: true;
  hasTriangle?: true;
}

export const rulerKinds = {
  /** Answers a number question. */
  question: { width: 60, tick: () => "short", labelEvery: 1, isLabelLarge: true },
  /** A body height or weight. */
  body: { width: 15, tick: tickOfTens, labelEvery: 10, hasTriangle: true },
  /** Minutes of exercise. */
  minutes: {
    width: 60,
    tick: (value) => (value % 10 === 0 ? "long" : "short"),
    labelEvery: 10,
    isLabelLarge: true,
    hasTriangle: true,
  },
  /** A height or weight for the BMI. */
  bmi: { width: 16, includesMax: true, tick: tickOfTens, labelEvery: 5, hasTriangle: true },
} satisfies Record<string, RulerKind>;
export type RulerKindName = keyof typeof rulerKinds;

/** From `min` up in steps of `unit`; `max` bounds them, and belongs to them for some kinds. */
export function rulerValues({ includesMax }: RulerKind, min: number, max: number, unit: number) {
  const count = Math.ceil((max - min) / unit) + (includesMax ? 1 : 0);
  return Array.from({ length: Math.max(count, 0) }, (_, place) => min + place * unit);
}

export const rulerMark = ({ tick, labelEvery }: RulerKind, value: number): RulerMark => ({
  tick: tick(value),
  label: value % labelEvery === 0 ? String(value) : undefined,
});
