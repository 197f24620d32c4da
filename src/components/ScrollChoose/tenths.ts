/** Where a ruler of tenths comes to rest: above 1 on whole numbers and halves. */
export function restingTenth(tenth: number): number {
  const digit = tenth % 10;
  if (tenth <= 10) return tenth;
  if (digit <= 3) return tenth - digit;
  return tenth - digit + (digit <= 7 ? 5 : 10);
}
