import { banner, icon, object, titledBanner } from "../shapes";
import type { Pictures } from "../words";

const strip = (thing: string, title: string, line: string) => () =>
  titledBanner(thing, title, line, 160);

/** Night, with a golden arc. */
const night = {
  width: 750,
  height: 600,
  body: `<path fill="#161720" d="M0 0h750v600H0z"/><circle cx="640" cy="120" r="250" fill="#23242f"/><path d="M-40 560C220 380 520 620 800 330" fill="none" stroke="#e9c27c" stroke-width="3" opacity=".6"/><path d="M-40 590C240 420 520 650 800 380" fill="none" stroke="#e9c27c" opacity=".35"/>`,
};

export const pictures: Pictures = [
  [/^member-bg/, () => night],
  [/^vip-example/, () => object("bento-box")],
  [/^change-inst-to-select/, () => icon("circle-check", "#00c179")],
  [/^my-newvip-banner/, strip("crown", "开通减脂服务", "营养教练一对一，陪你90天")],
  [/^my-renewvip-banner/, strip("wrapped-gift", "续费享老学员礼遇", "继续轻盈，不走回头路")],
  [/^my-service-banner/, strip("seedling", "服务进行中", "查看我的会员权益")],
  [/^my-vip-remind/, () => banner("crown", 612, 420)],
];
