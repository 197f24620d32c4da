/*
 * Draws the pictures for coins, medals, invitations, watching and the like. Most broad ones are
 * put together in the same way: slope paints the ground, things and texts go over it, and wide
 * sets the width of 750. These are constants made once as the module loads, while medals, rays,
 * tiles and grey faces are made at each call from a name or colours. One drawing hands byWidth two
 * versions of its content, a face and a wider scene.
 */
import { line, thing } from "../art";
import { badge, bodyScale, byWidth, type Drawing, object, placed, portrait } from "../shapes";
import type { Pictures } from "../words";

/**
 * The body must be laid out for a width of 750; only the height is free.
 */
const wide = (height: number, body: string): Drawing => ({ width: 750, height, body });

/**
 * The height given here has to equal the one given to wide: a smaller one would leave a bare strip
 * at the foot. The gradient is stretched over this height, so the second colour is reached at the
 * bottom edge.
 */
const slope = (from: string, to: string, height: number) =>
  `<defs><linearGradient id="r" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><path fill="url(#r)" d="M0 0h750v${height}H0z"/>`;

/**
 * The y is the baseline and not the top, so a text of size 72 needs a y of about 70 to stay in
 * view. The text goes into the markup as it is and must hold no signs that mean something there.
 */
const words = (text: string, x: number, y: number, size: number, colour = "#fff") =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="700" font-family="sans-serif" fill="${colour}">${text}</text>`;

/** The wallet's card: its texts stand at the left, and a button over its right end. */
const wallet = wide(
  300,
  `${slope("#27b58f", "#00a86b", 300)}<g fill="#fff" opacity=".1"><circle cx="650" cy="40" r="190"/><circle cx="480" cy="330" r="120"/></g>${thing("money-bag", 560, 124, 150)}`,
);

/**
 * The large coin comes before the small one, which therefore lies over it where they meet.
 */
const coins = wide(
  560,
  `${slope("#e8751a", "#ffc06a", 560)}<circle cx="590" cy="250" r="170" fill="#fff" opacity=".2"/>${thing("coin", 470, 130, 220)}${thing("coin", 410, 300, 110)}${thing("sparkles", 640, 90, 80)}`,
);
/**
 * Has no ground, so the white letters need a coloured one behind them. Five characters of size 72
 * take about 360 of the width of 420.
 */
const coinTitle: Drawing = { width: 420, height: 90, body: words("营养币攻略", 4, 70, 72) };

const medals: Record<string, string> = {
  week: "calendar",
  month: "spiral-calendar",
  breakfast: "cooking",
  lunch: "bento-box",
  dinner: "pot-of-food",
  loss: "running-shoe",
  diary: "memo",
  essence: "gem-stone",
  likes: "heart-suit",
};

/** In the colours of gold once it has been won. */
function medal(name: string): Drawing {
  // medal-week-won gives week and won. A name that doesn't fit leaves what empty and state
  // undefined, which ends as a grey star instead of an error.
  const [, what = "", state] = /^medal-(\w+)-(\w+)$/.exec(name) ?? [];
  // Any state other than won, also a missing one, counts as not yet won.
  const isWon = state === "won";
  const [ribbon, rim, face] = isWon
    ? ["#f0654a", "#f5b02e", "#fff0c2"]
    : ["#c3cbc8", "#c9d1ce", "#eef1f0"];
  // Both ways centre the sign on the medal's face at 80, 96: 54 and 70 plus half of 52, or 52 and
  // 68 plus half of 56. Whoever changes a size has to move the corner too.
  const drawing =
    what === "scale" ? placed(bodyScale, 54, 70, 52) : thing(medals[what] ?? "star", 52, 68, 56);
  // The two ribbon ends are painted first so that the rim covers their lower tips. Only the sign
  // is faded for a medal not won; ribbon, rim and face change colour instead.
  return {
    width: 160,
    height: 160,
    body: `<path fill="${ribbon}" d="M44 4h30l14 44H62zM116 4H86L72 48h26z"/><circle cx="80" cy="96" r="58" fill="${rim}"/><circle cx="80" cy="96" r="47" fill="${face}"/><g opacity="${isWon ? 1 : 0.35}">${drawing}</g>`,
  };
}

/**
 * Built like a won medal but larger, with the level written into the drawing, so it doesn't follow
 * any member's real level.
 */
const sampleMedal: Drawing = {
  width: 300,
  height: 300,
  body: `<path fill="#f0654a" d="M84 8h54l26 82h-48zM216 8h-54l-26 82h48z"/><circle cx="150" cy="180" r="108" fill="#f5b02e"/><circle cx="150" cy="180" r="88" fill="#fff0c2"/>${thing("running-shoe", 92, 104, 116)}${words("LV.3", 108, 250, 36, "#b9770a")}`,
};

/**
 * Trophy and sparkles keep to the right, from x 430 on, and leave the left half open.
 */
const wall = wide(
  420,
  `${slope("#243b55", "#3f6f8f", 420)}<g fill="#fff" opacity=".07"><circle cx="620" cy="120" r="220"/></g>${thing("trophy", 480, 130, 200)}${thing("sparkles", 430, 110, 70)}`,
);

const night = wide(
  1624,
  `${slope("#151a2c", "#2b3350", 1624)}<g fill="#fff" opacity=".5"><circle cx="90" cy="240" r="3"/><circle cx="640" cy="180" r="4"/><circle cx="520" cy="900" r="3"/><circle cx="150" cy="1100" r="4"/></g>`,
);

/** Rays all around, so that it can turn. */
const rays = (colour: string): Drawing => ({
  width: 700,
  height: 700,
  body: `<g transform="translate(350 350)" fill="${colour}">${Array.from(
    { length: 12 },
    (_, ray) =>
      `<path opacity=".28" transform="rotate(${ray * 30})" d="M0 0L-48-340a60 40 0 0 1 96 0z"/>`,
  ).join("")}</g>`,
});

/**
 * Stands for two names in the list, invite-friend-bg and LOGO-bg, so a change here shows in both.
 */
const invitation = wide(
  600,
  `${slope("#14ab8e", "#5fd0a8", 600)}<g fill="#fff" opacity=".12"><circle cx="80" cy="520" r="170"/><circle cx="690" cy="180" r="140"/></g>`,
);

/**
 * The white foot covers the lowest 180 units and is painted after the runner. The qr-code sign, at
 * 448, 744 with a size of 128, ends at 576, 872 and so keeps inside it.
 */
const poster: Drawing = {
  width: 600,
  height: 900,
  body: `<defs><linearGradient id="p" x2="0" y2="1"><stop stop-color="#fff7df"/><stop offset="1" stop-color="#c9f2e3"/></linearGradient></defs><rect width="600" height="900" fill="url(#p)"/>${words("和我一起", 60, 130, 62, "#00804f")}${words("轻松瘦下来", 60, 214, 72, "#00804f")}<text x="62" y="270" font-size="28" font-family="sans-serif" fill="#4d7a68">营养教练一对一，三餐照样吃</text><circle cx="300" cy="480" r="170" fill="#fff" opacity=".6"/>${thing("green-salad", 180, 350, 240)}${thing("person-running-light", 380, 520, 130)}<path fill="#fff" d="M0 720h600v180H0z"/><text x="40" y="806" font-size="32" font-weight="700" font-family="sans-serif" fill="#222">长按识别，领取减脂方案</text><text x="40" y="850" font-size="24" font-family="sans-serif" fill="#6b7671">Tarvina营养减脂</text>${line("qr-code", 448, 744, 128, "#222")}`,
};

/** A morning that someone runs towards; small, the face of who dreams of it. */
const dream = wide(
  400,
  `${slope("#ff9a56", "#ffd27d", 400)}${byWidth(
    [100, placed(portrait("woman-light", 3), 175, 0, 400)],
    [
      9999,
      `<circle cx="560" cy="210" r="150" fill="#fff" opacity=".22"/>${thing("person-running-light", 480, 120, 180)}${thing("sparkles", 650, 60, 70)}`,
    ],
  )}`,
);

const stop: Drawing = {
  width: 96,
  height: 96,
  body: `<circle cx="48" cy="48" r="46" fill="#ff4d5e"/><rect x="32" y="32" width="32" height="32" rx="5" fill="#fff"/>`,
};

/** The coloured edge of an envelope. */
const ribbon = wide(
  8,
  Array.from(
    { length: 16 },
    (_, place) =>
      `<path fill="${place % 2 ? "#3d9bf0" : "#f0654a"}" d="M${place * 48 + 8} 0h28l-8 8h-28z"/>`,
  ).join(""),
);

/**
 * The pale circles come before the eyes and the bag, which would otherwise look washed out.
 */
const watch = wide(
  560,
  `${slope("#ff2756", "#ff7a8f", 560)}<g fill="#fff" opacity=".12"><circle cx="640" cy="80" r="190"/><circle cx="120" cy="420" r="130"/></g>${thing("eyes", 120, 130, 170)}${thing("money-bag", 460, 110, 190)}`,
);

const tile = (from: string, to: string): Drawing => ({
  width: 320,
  height: 200,
  body: `<defs><linearGradient id="t" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><path fill="url(#t)" d="M0 0h320v200H0z"/>`,
});

const grey = (person: string): Drawing => ({
  width: 200,
  height: 200,
  body: `<path fill="#e9edeb" d="M0 0h200v200H0z"/><g opacity=".35">${thing(person, 24, 30, 152)}</g>`,
});

/**
 * Several names match two patterns: intake-girl-grey also fits intake-girl, and realize-dream-bg
 * also fits realize-dream. In a search from the top the longer one has to come first, or the grey
 * face and the morning scene would never be reached. medal is listed bare because it needs the
 * name itself.
 */
export const pictures: Pictures = [
  [/^my-asstes-bg/, () => wallet],
  [/^coin-introduction/, () => coins],
  [/^coin-guide-title/, () => coinTitle],
  [/^bean-course-cancel/, () => badge("x", "rgb(0 0 0 / .5)")],
  [/^medal-/, medal],
  [/^my-model- model/, () => sampleMedal],
  [/^my-model-title-bg/, () => wall],
  [/^my-model-detail-model-blackbg/, () => night],
  [/^my-model-detail-(is-)?model-bg/, () => rays("#ffd36b")],
  [/^invite-friend-bg/, () => invitation],
  [/^invite-bg/, () => poster],
  [/^realize-dream-bg/, () => dream],
  [/^realize-dream/, () => object("shooting-star")],
  [/^coloured-ribbon/, () => ribbon],
  [/^(stop-icon|video-stop)/, () => stop],
  [/^video-recording/, () => badge("video", "#ff4d5e")],
  [/^my-watch-bg/, () => watch],
  [/^forecast-bg-1/, () => tile("#ff6b5e", "#f0323c")],
  [/^forecast-bg-3/, () => tile("#8fa3b8", "#5d7389")],
  [/^xls$/, () => portrait("woman-health-worker-light", 0)],
  [/^intake-girl-grey/, () => grey("woman-light")],
  [/^intake-boy-grey/, () => grey("man-light")],
  [/^intake-girl/, () => portrait("woman-light", 3)],
  [/^intake-boy/, () => portrait("man-light", 2)],
  [/^LOGO-bg/, () => invitation],
  [/^wechat-g/, () => badge("message-circle", "#07c160")],
  [/^moment/, () => badge("aperture", "#3d9bf0")],
  [/^download/, () => badge("download", "#ffb020")],
];
