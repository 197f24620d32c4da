/*
 * Draws the pictures of the daily lessons: mind maps, a diploma, backgrounds and the card that
 * offers the membership. Only the mind map depends on the name, whose seed decides where its
 * topics begin; the diploma and the card are constants.
 */
import { thing } from "../art";
import { banner, type Drawing, seedOf } from "../shapes";
import type { Pictures } from "../words";

/**
 * As many as there are places, so each topic stands on a map exactly once.
 */
const branches = [
  "蔬菜 一半",
  "蛋白质 一掌",
  "主食 一拳",
  "喝水 八杯",
  "睡觉 七小时",
  "走路 三十分钟",
];

/**
 * Centres of the notes. With 110 to each side they reach from x 105 to 695, so up to 105 units can
 * be cut from either side of the 800 without touching a note.
 */
const places = [
  [400, 70],
  [215, 190],
  [585, 190],
  [215, 410],
  [585, 410],
  [400, 530],
] as const;

/** A topic in the middle, and what belongs to it around; also when its sides are cut off. */
function mindMap(name: string): Drawing {
  const first = seedOf(name) % branches.length;
  const notes = places.map(([x, y], place) => {
    // Turns the list by first: with 4 the notes begin with the fifth topic, then the sixth, and go
    // on with the first four.
    const text = branches[(first + place) % branches.length] ?? "";
    // The line is written before its note, which covers the end of it; the 9 added to y brings the
    // text's baseline down so that it looks centred.
    return `<path d="M400 300L${x} ${y}" stroke="#7fd8b5" stroke-width="5"/><rect x="${x - 110}" y="${y - 34}" width="220" height="68" rx="34" fill="#def5eb"/><text x="${x}" y="${y + 9}" font-size="26" fill="#00804f">${text}</text>`;
  });
  // The green circle follows all the notes, so that it hides the lines' common start at 400, 300.
  return {
    width: 800,
    height: 600,
    body: `<path fill="#fff" d="M0 0h800v600H0z"/><g font-family="sans-serif" text-anchor="middle">${notes.join("")}<circle cx="400" cy="300" r="78" fill="#00c179"/><text x="400" y="311" font-size="30" font-weight="700" fill="#fff">吃得聪明</text></g>`,
  };
}

/**
 * Cap and medal share the middle at x 270 with the texts: 180 plus half of 180, and 225 plus half
 * of 90.
 */
const certificate: Drawing = {
  width: 540,
  height: 540,
  body: `<path fill="#fff8e8" d="M0 0h540v540H0z"/><rect x="20" y="20" width="500" height="500" rx="16" fill="none" stroke="#e0b75a" stroke-width="6"/>${thing("graduation-cap", 180, 60, 180)}<g font-family="sans-serif" text-anchor="middle" fill="#8a6212"><text x="270" y="320" font-size="54" font-weight="700">毕业证书</text><text x="270" y="380" font-size="26">营养小课堂</text></g>${thing("sports-medal", 225, 400, 90)}`,
};

/** The card that offers the membership; its lower part is left to a button. */
const remindVip: Drawing = {
  width: 600,
  height: 871,
  body: `<defs><linearGradient id="v" x2="0" y2="1"><stop stop-color="#fff0d2"/><stop offset="1" stop-color="#ffd9a0"/></linearGradient></defs><rect width="600" height="871" rx="36" fill="url(#v)"/>${thing("crown", 200, 60, 200)}<g font-family="sans-serif" text-anchor="middle" fill="#6b430c"><text x="300" y="340" font-size="46" font-weight="700">前两关已经通过</text><text x="300" y="404" font-size="29">开通会员，继续闯后面的关卡</text></g><g font-family="sans-serif" font-size="28" fill="#7d5520"><text x="150" y="500">✓ 全部营养小课堂</text><text x="150" y="556">✓ 专属营养教练一对一</text><text x="150" y="612">✓ 每天三餐点评</text></g>`,
};

export const pictures: Pictures = [
  [/^mind-map/, mindMap],
  [/^certificate$/, () => certificate],
  [/^daily-study-bg/, () => banner("books", 750, 417)],
  [/^test-bg-one/, () => banner("memo", 750, 594)],
  [/^test-bg-two/, () => banner(undefined, 750, 539)],
  [/^daily-study-remind-vip/, () => remindVip],
];
