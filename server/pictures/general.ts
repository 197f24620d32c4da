/*
 * Chooses a drawing for a picture from its name alone, by tables of patterns. `generalPicture`
 * goes from the narrowest meaning to the widest: `special` and `marks` hold functions that draw,
 * `signs` names line icons that take their colour from `colours`, and `things` names coloured
 * objects. A name that matches nowhere still gets a landscape. Both the order of the tables and
 * the order inside them decide, so a new pattern has to go above any wider one that also matches
 * its names.
 */
import {
  badge,
  banner,
  type Drawing,
  filledIcon,
  icon,
  landscape,
  logo,
  object,
  portrait,
  seedOf,
} from "./shapes";
import { find, type Pictures, type Words } from "./words";

const green = "#00c179";
const red = "#ff4d5e";
const yellow = "#ffb020";
const grey = "#999";
/**
 * Black that lets the picture below show through, for the badges that lie on one.
 */
const shade = "rgb(0 0 0 / .45)";

/**
 * Looked up only for names that have a sign: `white-right-arrow` gives a white chevron. A name
 * without any of these words gets the default colour in `generalPicture`.
 */
const colours: Words<string> = [
  [/white|fullscreen|product-video-(un)?mute/, "#fff"],
  [/black|bold/, "#333"],
  [/pink/, "#ff8fa3"],
  [/gr[ea]y|cccccc|un-?select|un-active|not-select|to-select|null/, grey],
  [/red|ff2f2f|error|warning/i, red],
];

/**
 * Several patterns contain a later one, and the narrower has to come first: `female` contains
 * `male`, `unmute` contains `mute`, and `un-select` contains `select`. Below them, `eye` would
 * also take `eye-close`. Anchors keep a sign to the bare name: `message` is a line icon here,
 * while `message-box` goes on to `things` and becomes a speech balloon.
 */
const signs: Words<string> = [
  [/eye-(off|close|hide)/, "eye-off"],
  [/eye/, "eye"],
  [/cancel|close|clear/, "x"],
  [/red-arrow/, "arrow-up"],
  [/green-arrow/, "arrow-down"],
  [/left-(arrow|icon|triangle)/, "chevron-left"],
  [/right-(main-)?(arrow|triangle)|plan-right-icon/, "chevron-right"],
  [/(top|up)-arrow|up-narrow|upper-icon/, "chevron-up"],
  [/(bottom|down)-arrow|down-expend/, "chevron-down"],
  [/back-top/, "arrow-up-to-line"],
  [/search-icon/, "search"],
  [/horn/, "megaphone"],
  [/emoji-icon/, "smile"],
  [/icon-copy/, "copy"],
  [/unmute|^audio$/, "volume-2"],
  [/mute/, "volume-x"],
  [/^audio-/, "audio-lines"],
  [/video-icon|upload-video|icon-video/, "video"],
  [/qrcode/, "qr-code"],
  [/^(xls|doc|ppt|pdf|txt|zip)/, "file-text"],
  [/human|physical-report|levels/, "person-standing"],
  [/picture-icon|icon-album/, "image-plus"],
  [/icon-camera/, "camera"],
  [/restart/, "rotate-ccw"],
  [/location/, "map-pin"],
  [/female/, "venus"],
  [/male/, "mars"],
  [/(un|to-|not-)select/, "circle"],
  [/select/, "circle-check"],
  [/error-icon|^unpass/, "circle-x"],
  [/icon-warning/, "triangle-alert"],
  [
    /right-icon|icon-(right|success)|authentication|cert-right|-complete$|^pass|-finish$/,
    "badge-check",
  ],
  [/plus-icon|find-release|follow/, "circle-plus"],
  [/remind-icon|(add|set-)remind/i, "alarm-clock"],
  [/public-status/, "users"],
  [/find-forward|^share$/, "share-2"],
  [/comment-(icon|btn)|reply-icon|^message$/, "message-circle"],
  [/note$/, "notebook-pen"],
  [/triangle/, "triangle"],
  [/ellipse/, "circle-dot"],
  [/^more$/, "ellipsis"],
];

/** Signs that are filled once they are on. */
const marks: Words<(name: string) => Drawing> = [
  [/heart/, (name) => mark("heart", name, red)],
  [/praise-down/, () => filledIcon("thumbs-down", "#5d7389")],
  [/praise|thumb/, (name) => mark("thumbs-up", name, red)],
  [/collection|(^|-)star(-|$)/, (name) => mark("star", name, yellow)],
];

/**
 * Draws a mark filled in its colour when the name says that it is on, and as a grey outline
 * otherwise: `heart-active` is filled red, `heart` is grey.
 */
function mark(sign: string, name: string, colour: string): Drawing {
  // The word must start the name or follow a hyphen, so `heart-inactive` counts as off.
  const isOn = /(^|-)(active|has)|dietitian-star|sport-star|praise-up$/.test(name);
  // `heart-un-active` passes the pattern above because of its `-active`, so it needs this check to
  // stay grey.
  return isOn && !name.includes("un-active") ? filledIcon(sign, colour) : icon(sign, grey);
}

/**
 * The patterns also match inside words, which makes their order count. `better` must stand above
 * `bet`, or it would get the rocket, and `family-dietitian` above `dietitian`, or it would lose
 * its graduation cap. The first subject named in the table wins, not the first in the name:
 * `sport-record` is a memo and not a running shoe.
 */
const things: Words<string> = [
  [/coin|bean|gloden/, "coin"],
  [/red-envelope/, "red-envelope"],
  [/money|asstes|balance-money/, "money-bag"],
  [/coupon/, "admission-tickets"],
  [/treasure|gift|claim/, "wrapped-gift"],
  [/ranking-first/, "1st-place-medal"],
  [/ranking-two/, "2nd-place-medal"],
  [/ranking-three/, "3rd-place-medal"],
  [/champion|challenge|reach|achieve|pk-/, "trophy"],
  [/medal|model|talent/, "sports-medal"],
  [/certif|family-dietitian/, "graduation-cap"],
  [/harvest/, "scroll"],
  [/learn|study|book|course|cource|test|class/, "books"],
  [/breakfast/, "cooking"],
  [/lunch/, "bento-box"],
  [/dinner/, "pot-of-food"],
  [/drink|water/, "droplet"],
  [/coke/, "cup-with-straw"],
  [/snack/, "peanuts"],
  [/yesterday|summary|question|survey|presale|task|record/, "memo"],
  [/tomorrow|plan$|scheme/, "spiral-calendar"],
  [/sport-device/, "person-lifting-weights-light"],
  [/sport|motion|exercise|healthy/, "running-shoe"],
  [/girth|body|waist|hips|thigh|arm-|human/, "straight-ruler"],
  [/bmi|percentage|report|physical|calculat/i, "bar-chart"],
  [/pregnancy/, "pregnant-woman-light"],
  [/women/, "woman-light"],
  [/children/, "child-light"],
  [/fat-reduction/, "woman-running-light"],
  [/exchange|collect/, "shopping-bags"],
  [/diabetes|chronic/, "stethoscope"],
  [/DHA/, "pill"],
  [/makeup/, "lipstick"],
  [/jewelry/, "handbag"],
  [/home/, "house-with-garden"],
  [/movie/, "clapper-board"],
  [/recommend/, "fire"],
  [/unhapply|bad/, "pensive-face"],
  [/better|smile/, "beaming-face-with-smiling-eyes"],
  [/good|satisf/, "smiling-face-with-smiling-eyes"],
  [/car$|logistics|express/, "delivery-truck"],
  [/package|return-tool|kit/, "package"],
  [/msg|message|consult|roast|feedback|chat/i, "speech-balloon"],
  [/order/, "receipt"],
  [/love|favou?rite/, "heart-on-fire"],
  [/coach|guide|dietitian/, "woman-health-worker-light"],
  [/meal|menu|food|diet|nutrition/, "green-salad"],
  [/remind|clock/, "alarm-clock"],
  [/protect/, "shield"],
  [/invite|friend|welfare/, "handshake"],
  [/dream|encourage|wager|bet/, "rocket"],
  [/flo[dp]|start|ribbon/, "party-popper"],
  [/essence/, "gem-stone"],
  [/crown|vip|plus|member/, "crown"],
  [/about|understand/, "seedling"],
  [/light/, "light-bulb"],
  [/empty/, "potted-plant"],
];

/**
 * Names whose shape matters more than their subject, so these come before all other tables. The
 * subject may still appear inside: `sport-banner`, `sport-cover` and `sport-bg` all show the
 * running shoe, the cover at 500 by 400 and the background at 750 by 500. A cover without a known
 * subject falls back to a seedling, while the other banners go without one.
 */
const special: Pictures = [
  [/^logo(?!-bg|istics)/i, () => logo],
  [/head-newcomer/, () => portrait("seedling", 0)],
  [/not-login/, () => icon("user", "#00a870")],
  [/^play-video|video-play/, () => badge("play", shade)],
  [/stop-icon|video-stop/, () => badge("pause", shade)],
  [/^mask/, () => badge("lock", shade)],
  [/new-dynamic/, () => badge("sparkles", red)],
  [/recording/, () => badge("mic", red)],
  [/icon-popup/, () => badge("bell", green)],
  [/^(coupon|recommend|dietitian-pop)-bg/, () => banner(undefined)],
  [/banner|swiper|swper/, (name) => banner(find(things, name))],
  [
    /cover|share-(bmi|presale)|advertising/,
    (name) => banner(find(things, name) ?? "seedling", 500, 400),
  ],
  [/(^|-)bg(-|\d|$)|realizeTarvina|enact/i, (name) => banner(find(things, name), 750, 500)],
];

/** By the words that many subjects use. Names that tell nothing get a view of green hills. */
export function generalPicture(name: string): Drawing {
  // Marks come before signs, or `star-select` would turn into a ticked circle instead of a star.
  const draw = find(special, name) ?? find(marks, name);
  if (draw) return draw(name);
  const sign = find(signs, name);
  // Without a colour in the name, crosses and chevrons are grey and other signs green: `close`
  // gives a grey cross, `search-icon` a green magnifier.
  if (sign) return icon(sign, find(colours, name) ?? (/^(x|chevron)/.test(sign) ? grey : green));
  const known = find(things, name);
  // The seed comes from the name, so the landscape depends on nothing else.
  return known ? object(known) : landscape(600, 600, seedOf(name));
}
