/*
 * Turns the names of food pictures into single things, plates, service banners and card frames.
 * Some names carry their content after underscores; other meals come from a fixed list or from the
 * seed of the name.
 */
import { banner, type Drawing, meal, object, seedOf } from "../shapes";
import type { Pictures } from "../words";

/**
 * Drops what stands before the first underscore: plate_egg_bread gives egg and bread, and a name
 * without an underscore gives an empty list.
 */
const thingsIn = (name: string) => name.split("_").slice(1);

/** What a member without a service is told under a day's plan. */
function serviceBanner(title: string, line: string): Drawing {
  const texts = `<g fill="#fff" font-family="sans-serif"><text x="36" y="72" font-size="34" font-weight="700">${title}</text><text x="36" y="118" font-size="25" opacity=".9">${line}</text></g>`;
  return banner("green-salad", 702, 160, texts);
}

/** A card's frame, with a soft shine at its foot. */
const frame = (colour: string): Drawing => ({
  width: 694,
  height: 1170,
  body: `<path fill="${colour}" opacity=".16" d="M0 0h694v150C520 230 180 70 0 190z"/><path fill="${colour}" opacity=".1" d="M0 1000c200-90 480 60 694-40v210H0z"/>`,
});

/**
 * A name such as meal-clock-meat matches both the fish and the last pattern, so in a search from
 * the top the narrow ones must stay first.
 */
export const pictures: Pictures = [
  [/^planned-food_/, (name) => object(thingsIn(name)[0] ?? "")],
  [/^diet-plan-new-vip-banner$/, () => serviceBanner("开通服务", "让营养教练为你定制每天的餐单 ›")],
  [/^diet-plan-renew-vip-banner$/, () => serviceBanner("续费服务", "营养教练继续为你点评每一餐 ›")],
  [/^supper$/, () => object("pot-of-food")],
  [/^select-favourite-food-bg$/, () => frame("#ffc520")],
  [/^summary$/, () => frame("#00c179")],
  [/^stop-service-bg$/, () => object("hot-beverage")],
  [/^plate_/, (name) => meal(0, thingsIn(name))],
  [/clock-staple/, () => meal(0, ["cooked-rice"])],
  [/clock-meat/, () => meal(0, ["fish"])],
  [/clock-vegetables/, () => meal(0, ["broccoli"])],
  [/^meal|clock-whole|^dish/, (name) => meal(seedOf(name))],
];
