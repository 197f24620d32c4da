/*
 * Ties the names of course pictures to titled banners, a plain banner and a single thing, looking
 * only at how a name begins.
 */
import { banner, object, titledBanner } from "../shapes";
import type { Pictures } from "../words";

export const pictures: Pictures = [
  [/^nutrition-swiper/, () => titledBanner("books", "营养课程", "每天十分钟，学会吃", 300)],
  [/^bet-thin-banner/, () => titledBanner("running-shoe", "一起变瘦", "和朋友互相鼓励", 300)],
  [/^course-cover/, () => banner("green-salad", 400, 400)],
  [/^course-audio-cover/, () => object("headphone")],
];
