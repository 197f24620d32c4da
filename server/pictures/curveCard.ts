import type { Drawing } from "./shapes";

interface Curve {
  /** kg, like all weights. */
  from: number;
  to: number;
  lost: number;
  /** The chart as a data address. */
  curve: string;
}

/** What a weight has come to, over its curve. */
export const curveCard = ({ from, to, lost, curve }: Curve): Drawing => ({
  width: 540,
  height: 540,
  body: `<path fill="#00b377" d="M0 0h540v540H0z"/><circle cx="470" cy="40" r="150" fill="#fff" opacity=".1"/><g font-family="sans-serif" fill="#fff" text-anchor="middle"><text x="270" y="62" font-size="26">${lost ? "已经减去" : "当前体重"}</text><text x="270" y="142" font-size="76" font-weight="700">${lost || to}<tspan font-size="30" dx="8">kg</tspan></text><text x="270" y="184" font-size="23" opacity=".9">${from}kg → ${to}kg</text></g><rect x="20" y="212" width="500" height="308" rx="22" fill="#fff"/><image x="32" y="222" width="476" height="288" preserveAspectRatio="xMidYMid meet" href="${curve}"/>`,
});
