import type { AlbumEntry } from "@/types/personalHomepage";

/** As many entries stand side by side. */
const WIDTH = 3;

export interface AlbumLine {
  /** Begins a day. */
  date?: string;
  entries: AlbumEntry[];
}

/** An album as it is drawn: each day begins a line, wherever pages have parted it. */
export function albumLines(entries: AlbumEntry[]): AlbumLine[] {
  const lines: AlbumLine[] = [];
  let day: string | undefined;
  for (const entry of entries) {
    const last = lines.at(-1);
    if (entry.date !== day) lines.push({ date: entry.date, entries: [entry] });
    else if (last && last.entries.length < WIDTH) last.entries.push(entry);
    else lines.push({ entries: [entry] });
    day = entry.date;
  }
  return lines;
}
