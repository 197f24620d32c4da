import { type Drawing, landscape, logo, toSvg } from "./shapes";

export interface PosterContent {
  title?: string;
  desc?: string;
  /** Data addresses: a picture in a page may load nothing from elsewhere. */
  images: string[];
}

const grounds = [
  ["#22bfa3", "#00c179"],
  ["#ff9f7a", "#ff7a8a"],
  ["#6aa8ff", "#22bfa3"],
];

const escape = (text: string) => text.replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`);

/** Lines of so many Chinese characters; what doesn't fit ends in an ellipsis. */
function lines(text: string, length: number, count: number): string[] {
  const letters = [...text.replace(/<[^>]*>|\s+/g, " ").trim()];
  const fitting = Array.from({ length: count }, (_, row) =>
    letters.slice(row * length, (row + 1) * length).join(""),
  ).filter(Boolean);
  if (letters.length > length * count) fitting.push(`${fitting.pop()?.slice(0, -1)}…`);
  return fitting;
}

const paragraph = (rows: string[], y: number, size: number, colour: string) =>
  rows
    .map(
      (row, place) =>
        `<text x="60" y="${y + place * size * 1.5}" font-size="${size}" fill="${colour}">${escape(row)}</text>`,
    )
    .join("");

export const embedded = (svg: string) =>
  `data:image/svg+xml;base64,${Buffer.from(svg).toString("base64")}`;

/** A card with up to two pictures above the texts, and the app's name below. */
export function poster(design: number, { title = "", desc = "", images }: PosterContent): Drawing {
  const [from, to] = grounds[design % grounds.length] ?? [];
  const shown = images.length ? images : [embedded(toSvg(landscape(540, 540, design)))];
  const width = (540 - (shown.length - 1) * 12) / shown.length;
  const pictures = shown
    .map(
      (image, place) =>
        `<image x="${30 + place * (width + 12)}" y="30" width="${width}" height="540" preserveAspectRatio="xMidYMid slice" href="${escape(image)}"/>`,
    )
    .join("");
  const titles = lines(title || "和我一起，吃得好也瘦得下来", 14, 2);
  return {
    width: 600,
    height: 960,
    body: `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><clipPath id="c"><rect x="30" y="30" width="540" height="900" rx="28"/></clipPath></defs><path fill="url(#g)" d="M0 0h600v960H0z"/><g clip-path="url(#c)" font-family="sans-serif"><path fill="#fff" d="M30 30h540v900H30z"/>${pictures}<g font-weight="700">${paragraph(titles, 632, 32, "#222")}</g>${paragraph(lines(desc || "每天称一称、拍一拍，专属营养教练陪你慢慢变轻。", 20, 3), 640 + titles.length * 48, 23, "#777")}<svg x="60" y="838" width="64" height="64" viewBox="0 0 96 96">${logo.body}</svg><text x="140" y="866" font-size="24" font-weight="700" fill="#222">Tarvina减脂</text><text x="140" y="896" font-size="19" fill="#999">应用商店搜索“Tarvina”下载</text></g>`,
  };
}
