import { thing } from "../art";
import {
  badge,
  banner,
  byWidth,
  type Drawing,
  landscape,
  meal,
  object,
  placed,
  portrait,
  seedOf,
} from "../shapes";
import { kitchenScale } from "../wares";
import type { Pictures } from "../words";

const text = (
  words: string,
  x: number,
  y: number,
  size: number,
  colour: string,
  anchor = "middle",
) =>
  `<text x="${x}" y="${y}" font-size="${size}" font-family="sans-serif" font-weight="700" text-anchor="${anchor}" fill="${colour}">${words}</text>`;

const salesHead: Drawing = {
  width: 750,
  height: 640,
  body: `<defs><linearGradient id="c" x2="0" y2="1"><stop stop-color="#ffe3d3"/><stop offset="1" stop-color="#e5636c"/></linearGradient></defs><path fill="url(#c)" d="M0 0h750v640H0z"/><circle cx="375" cy="390" r="190" fill="#fff" opacity=".35"/>${thing("woman-health-worker-light", 235, 250, 280)}${thing("green-salad", 70, 400, 130)}${thing("books", 555, 400, 130)}${text("家庭营养师认证", 375, 120, 72, "#a3262f")}${text("七节课，学会照顾一家人的饮食", 375, 180, 32, "#8a3a3a")}`,
};

const map: Drawing = {
  width: 694,
  height: 340,
  body: `<path fill="#fff5ec" d="M0 0h694v340H0z"/>${text("学营养，从一日三餐开始", 347, 98, 40, "#a3262f")}${["cooking", "bento-box", "pot-of-food"].map((name, place) => thing(name, 92 + 190 * place, 152, 130)).join("")}`,
};

/** A certificate around a photo, which is all that shows where other pages cut it to a square. */
const certificate: Drawing = {
  width: 670,
  height: 920,
  body: `<path fill="#fffaf0" d="M0 0h670v920H0z"/>${text("结业证书", 335, 86, 66, "#8a6212")}<g transform="translate(0 125)">${landscape(670, 670, 3, thing("person-running-light", 215, 290, 260)).body}</g>${text("家庭营养师认证课程 · Tarvina", 335, 870, 34, "#8a6212")}`,
};

/** A card to write on. The sample pages show it small, as a face, a food and a meal. */
const congratulation: Drawing = {
  width: 600,
  height: 595,
  body: byWidth(
    [50, placed(portrait("woman-light", 1), 0, 0, 600)],
    [70, placed(meal(0, ["broccoli"]), 0, 0, 600)],
    [140, placed(meal(0, ["bowl-with-spoon", "egg", "glass-of-milk"]), 0, 0, 600)],
    [
      9999,
      `<rect y="110" width="600" height="485" rx="36" fill="#fff"/>${thing("graduation-cap", 190, 0, 220)}${thing("party-popper", 60, 150, 90)}${thing("sparkles", 450, 150, 90)}`,
    ],
  ),
};

const pages = [
  ["一餐一半是蔬菜", "green-salad"],
  ["蛋白质一掌大小", "fish"],
  ["主食一拳就够", "cooked-rice"],
] as const;

function courseware(name: string): Drawing {
  const [words, picture] = pages[seedOf(name) % pages.length] ?? pages[0];
  const [, lesson, page] = /(\d+)-(\d+)/.exec(name) ?? [];
  return {
    width: 700,
    height: 940,
    body: `<path fill="#def5eb" d="M0 0h700v940H0z"/>${byWidth(
      [200, thing(picture, 170, 290, 360)],
      [
        9999,
        `<rect x="40" y="40" width="620" height="860" rx="30" fill="#fff"/>${text(`第${lesson}课 · 第${page}页`, 350, 130, 32, "#6b7671")}${text(words, 350, 205, 56, "#00804f")}${thing(picture, 180, 330, 340)}${text("记在心里，今天就试一试", 350, 800, 32, "#444")}`,
      ],
    )}`,
  };
}

export const pictures: Pictures = [
  [/^family-dietitian/, () => salesHead],
  [/^advertising-map/, () => map],
  [/^harvest-2/, () => object("toolbox")],
  [/^harvest-3/, () => object("scroll")],
  [/^contest-details/, () => certificate],
  [/^create-cetification/, () => banner("graduation-cap", 600, 147)],
  [/^plan-learn/, () => banner("green-salad", 690, 478)],
  [/^complete-study-bg/, () => congratulation],
  [
    /^complete-study/,
    () => ({ width: 310, height: 50, body: text("恭喜完成全部课程", 155, 38, 36, "#b27a10") }),
  ],
  [/^courseware/, courseware],
  [/^gift-food-scale/, () => kitchenScale],
  [/^share-timeline/, () => badge("aperture", "#36b8a0")],
  [/^practical-tasks/, () => object("memo")],
];
