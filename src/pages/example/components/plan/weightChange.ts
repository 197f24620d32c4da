/** A change in kg with the arrow of its direction. */
export function weightChange(change: number): string {
  const arrow = change > 0 ? "↑" : change < 0 ? "↓" : "";
  return `${arrow}${Math.abs(change)}kg`;
}
