export interface RulerMark {
  tick: "long" | "medium" | "short" | "none";
  label?: string;
}

/** Long ticks at the tens, medium ones between them. */
export function tickOfTens(value: number): RulerMark["tick"] {
  if (value % 10 === 0) return "long";
  return value % 5 === 0 ? "medium" : "short";
}
