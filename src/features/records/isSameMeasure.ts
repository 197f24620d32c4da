/** A scale gives 65.35, and a list may round it. Two values that differ in tenths are two values. */
export const isSameMeasure = (stored: string | number, sent: string | number) =>
  Math.abs(Number(stored) - Number(sent)) < 0.095;
