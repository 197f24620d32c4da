import { pageFont, paint } from "./look";
import type { ChartOption } from "./engine";

export interface Scale {
  min: number;
  max: number;
  step: number;
}

const STEPS = [1, 2, 2.5, 5, 10];
const WANTED_STEPS = 4;

/** Round numbers around the values. */
export function scaleOf(values: number[], isFromZero = false): Scale {
  if (values.length === 0) return { min: 0, max: 150, step: 50 };
  const low = isFromZero ? 0 : Math.min(...values);
  const high = Math.max(...values);
  const rough = (high - low) / WANTED_STEPS || 1;
  const unit = 10 ** Math.floor(Math.log10(rough));
  const step = unit * (STEPS.find((candidate) => candidate * unit >= rough) ?? 10);
  const min = Math.floor(low / step) * step;
  return { min, max: Math.max(Math.ceil(high / step) * step, min + step), step };
}

/** What stands along the value axis, from the top. */
export const ticksOf = ({ min, max, step }: Scale): string[] =>
  Array.from({ length: Math.round((max - min) / step) + 1 }, (_, place) =>
    String(Number((max - place * step).toFixed(6))),
  );

/** Room around the area of the values, in px: for numbers, labels, and marks at the edges. */
export const ROOM = { top: 28, bottom: 30, edge: 8 };

/** Where the labels stand along the foot: from edge to edge, or each in the middle of its cell. */
export function footOf(count: number, isEdgeToEdge: boolean) {
  const hasCells = !isEdgeToEdge || count < 2;
  const last = count - 1;
  return {
    /** As a CSS length. */
    at: (place: number) =>
      hasCells
        ? `${((place + 0.5) / count) * 100}%`
        : `calc(${ROOM.edge}px + (100% - ${2 * ROOM.edge}px) * ${place / last})`,
    nearest(way: number, width: number) {
      const place = hasCells
        ? Math.floor((way / width) * count)
        : Math.round(((way - ROOM.edge) / (width - 2 * ROOM.edge)) * last);
      return Math.min(Math.max(place, 0), last);
    },
  };
}

/** The axes of a chart over a row of labels. Its frame writes the values beside it. */
export function axesOf(
  labels: string[],
  { min, max, step }: Scale,
  { isEdgeToEdge = false, grid = {}, interval = 0 as number | "auto" } = {},
): ChartOption {
  const hasEdges = isEdgeToEdge && labels.length > 1;
  const side = hasEdges ? ROOM.edge : 0;
  return {
    textStyle: { fontFamily: pageFont() },
    grid: {
      top: ROOM.top,
      bottom: ROOM.bottom,
      left: side,
      right: side,
      outerBoundsMode: "none",
      ...grid,
    },
    xAxis: {
      type: "category",
      data: labels,
      boundaryGap: !hasEdges,
      axisLine: { show: false },
      axisTick: { show: false },
      axisLabel: {
        color: paint("var(--text-quiet)"),
        fontSize: 11,
        interval,
        alignMinLabel: hasEdges ? "left" : "center",
        alignMaxLabel: hasEdges ? "right" : "center",
      },
    },
    yAxis: { type: "value", min, max, interval: step, show: false },
  };
}
