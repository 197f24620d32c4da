/** A change without its sign, and without all but its first decimal, which isn't rounded. */
export function pointCut(change: number | null | undefined): string {
  if (!change) return "0";
  const size = Math.abs(change);
  // Very small ones are written with an exponent.
  return /^\d+(\.\d)?/.exec(size < 0.1 ? "0.0" : String(size))?.[0] ?? "0";
}

/** "YYYY-MM-DD HH:mm:ss" without its time. */
export const getTimePrepend = (time: string | null | undefined) =>
  time?.split(" ")[0] || "错误时间";
/** "YYYY-MM-DD HH:mm:ss" without its day. */
export const getTimeAppend = (time: string | null | undefined) =>
  time?.split(" ").slice(1).join(" ").trim() || "错误时间";

/** For what isn't known, and for a plain 0. */
export const getNull = (value: string | number | null | undefined) => value || "--";
