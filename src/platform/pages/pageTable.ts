import type { Component } from "vue";
import { warn } from "../log";

export interface SubWindowRow {
  id: string;
  /** Path of the sub-window's page. */
  path: string;
  type?: "popup";
  style?: Record<string, string>;
}

export interface WindowSettings {
  navigationBarTitleText?: string;
  /** "custom": the page draws its own header below the status bar. */
  navigationStyle?: "default" | "custom";
  navigationBarTextStyle?: "black" | "white";
  navigationBarBackgroundColor?: string;
  backgroundColor?: string;
  enablePullDownRefresh?: boolean;
  bounce?: "none";
  disableScroll?: boolean;
  /** "adjustPan": an opening keyboard pushes the page up instead of resizing it. */
  softinputMode?: "adjustPan" | "adjustResize";
  softinputNavBar?: "none" | "auto";
  subWindows?: SubWindowRow[];
}

export interface PageRow {
  /** Begins with "/". */
  path: string;
  meta?: { isQuit?: true; isTabBar?: true; isNative?: true; isSample?: true };
  window?: WindowSettings;
}

export interface PageTable {
  rows: PageRow[];
  /** What a page's window holds where its row says nothing. */
  window: WindowSettings;
  /** Opened at start, and by going back where nothing is beneath. Begins with "/". */
  home: string;
  /** The code of the page or sub-window page at a path without "/"; it loads when first opened. */
  load: (path: string) => Promise<Component>;
}

const rows = new Map<string, PageRow>();
export let pageTable: PageTable;

export function installPageTable(table: PageTable) {
  pageTable = table;
  rows.clear();
  for (const row of table.rows) rows.set(row.path, row);
}

export function rowOf(path: string): PageRow | undefined {
  const row = rows.get(path);
  if (!row) warn("No page stands at", path);
  return row;
}
