/*
 * Registers the ECharts parts that the app's charts use and starts drawings as SVG. `loadEngine`
 * imports it on demand, which keeps the library out of the first load.
 */
import {
  BarChart,
  type BarSeriesOption,
  LineChart,
  type LineSeriesOption,
  PieChart,
  type PieSeriesOption,
} from "echarts/charts";
import {
  GridComponent,
  type GridComponentOption,
  TitleComponent,
  type TitleComponentOption,
} from "echarts/components";
import { type ComposeOption, init, use } from "echarts/core";
import { LabelLayout } from "echarts/features";
import { SVGRenderer } from "echarts/renderers";

// ECharts draws only what is registered here; a new kind of series also belongs in `ChartOption`.
use([BarChart, LineChart, PieChart, GridComponent, TitleComponent, LabelLayout, SVGRenderer]);

export type ChartOption = ComposeOption<
  BarSeriesOption | LineSeriesOption | PieSeriesOption | GridComponentOption | TitleComponentOption
>;

export const drawIn = (place: HTMLElement) => init(place, null, { renderer: "svg" });
export type Drawing = ReturnType<typeof drawIn>;
