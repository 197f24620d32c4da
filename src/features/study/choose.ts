/** What is chosen after a tap: one option, or any number in the order of the taps. */
export function choose(chosen: string[], option: string, canBeMany: boolean): string[] {
  if (!canBeMany) return [option];
  return chosen.includes(option) ? chosen.filter((other) => other !== option) : [...chosen, option];
}
