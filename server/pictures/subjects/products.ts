/*
 * Draws products as titled banners and as square still lifes. A file name such as ware-shake-1 is
 * split into a ware and a place; the ware gives a list of things, and the place turns that list
 * and the ground's colours. Each thing is then drawn from its own drawing if there is one, or else
 * by its name.
 */
import { thing } from "../art";
import { bodyScale, type Drawing, placed, seedOf, titledBanner } from "../shapes";
import { glass, towel, treadmill } from "../wares";
import type { Pictures } from "../words";

const words: Record<string, [thing: string, title: string, line: string]> = {
  full: ["green-salad", "90天营养减脂服务", "一对一教练 · 专属餐单 · 每日陪伴"],
  trial: ["spiral-calendar", "30天体验营", "先试一个月，再决定"],
  talk: ["woman-health-worker-light", "一对一营养咨询", "40分钟，问清楚怎么吃"],
};

/** What lies on a product's pictures; each begins with the next one. */
const things: Record<string, string[]> = {
  service: ["green-salad", "woman-health-worker-light", "package", "spiral-calendar"],
  trial: ["spiral-calendar", "avocado", "alarm-clock"],
  talk: ["woman-health-worker-light", "telephone-receiver", "memo"],
  course: ["graduation-cap", "books", "clapper-board"],
  scale: ["scale", "mobile-phone", "straight-ruler"],
  spray: ["lotion-bottle", "olive", "leafy-green"],
  shake: ["beverage-box", "strawberry", "chocolate-bar", "glass-of-milk"],
  box: ["bento-box", "broccoli", "shrimp"],
  walk: ["treadmill", "television", "house-with-garden"],
  guard: ["seedling", "woman-health-worker-light", "spiral-calendar"],
  book: ["closed-book", "cooking", "pot-of-food"],
};

/** The same for the points mall, in its order. */
const forBeans =
  "cup-with-straw honey-pot glass teapot fork-and-knife alarm-clock bento-box socks billed-cap backpack towel badminton boxing-glove kick-scooter soccer-ball candle potted-plant notebook fountain-pen sponge egg peanuts glass-of-milk blueberries avocado broccoli tangerine bread canned-food rice-ball lotion-bottle gloves scarf sunglasses umbrella headphone thermometer flashlight teddy-bear closed-book".split(
    " ",
  );
// Runs as the module loads and adds bean0, bean1 and so on to the table. The number is the
// position in the list, so bean2 is the glass; a name put in the middle would shift all the later
// ones.
forBeans.forEach((name, place) => {
  things[`bean${place}`] = [name, "wrapped-gift", "seedling"];
});

const grounds = [
  ["#e8f8f1", "#bfeeda"],
  ["#fdf3e3", "#f8dfb8"],
  ["#eaf2fd", "#cbdff8"],
  ["#fbeef1", "#f6d3db"],
];

/**
 * A name listed here wins over the picture that thing would draw for it.
 */
const own: Record<string, Drawing | undefined> = { scale: bodyScale, glass, towel, treadmill };

function draw(name: string, x: number, y: number, size: number) {
  const drawing = own[name];
  return drawing ? placed(drawing, x, y, size) : thing(name, x, y, size);
}

function still(names: string[], place: number): Drawing {
  // Wraps round the list. For shake at place 3 the main thing is glass-of-milk, with beverage-box
  // at the left and strawberry at the right. A list of one thing shows it three times.
  const at = (index: number) => names[(index + place) % names.length] ?? "package";
  const [main, left, right] = [at(0), at(1), at(2)];
  // Adding the place moves each further picture of a ware to the next of the four grounds, so the
  // fifth has the colours of the first again.
  const [light, dark] = grounds[(seedOf(names.join("")) + place) % grounds.length] ?? [];
  // The main thing is centred, as 195 plus half of 360 is 375. The side things come last and so
  // lie in front of it.
  return {
    width: 750,
    height: 750,
    body: `<path fill="${light}" d="M0 0h750v750H0z"/><circle cx="375" cy="330" r="290" fill="#fff" opacity=".65"/><path fill="${dark}" d="M0 560c180-50 560-50 750 0v190H0z"/><ellipse cx="375" cy="596" rx="230" ry="30" opacity=".1"/>${draw(main, 195, 220, 360)}${draw(left, 60, 500, 140)}${draw(right, 550, 500, 140)}`,
  };
}

export const pictures: Pictures = [
  ...Object.entries(words).map(([name, texts]): Pictures[number] => [
    new RegExp(`^(product|service)-${name}$`),
    () => titledBanner(...texts, 260),
  ]),
  [
    /^ware-\w+-\d$/,
    (file) => {
      // The pattern allows no hyphen inside the ware's name, so the split gives exactly three
      // parts and the last is one digit.
      const [, name = "", place] = file.split("-");
      return still(things[name] ?? ["package"], Number(place));
    },
  ],
];
