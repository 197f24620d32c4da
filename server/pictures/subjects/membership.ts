/*
 * Draws the backgrounds, banners and signs around the membership. Three of the backgrounds share
 * one slanting gradient and differ in their two colours, while the dark one with the arcs is a
 * constant built when the module loads.
 */
import { banner, type Drawing, icon, object, titledBanner } from "../shapes";
import type { Pictures } from "../words";

/**
 * Returns a function instead of a drawing, so its result can stand in the list as it is, and no
 * banner is made until its picture is asked for.
 */
const strip = (thing: string, title: string, line: string) => () =>
  titledBanner(thing, title, line, 160);

/** Night, with a golden arc. */
const night = {
  width: 750,
  height: 600,
  body: `<path fill="#161720" d="M0 0h750v600H0z"/><circle cx="640" cy="120" r="250" fill="#23242f"/><path d="M-40 560C220 380 520 620 800 330" fill="none" stroke="#e9c27c" stroke-width="3" opacity=".6"/><path d="M-40 590C240 420 520 650 800 380" fill="none" stroke="#e9c27c" opacity=".35"/>`,
};

/**
 * The gradient runs to .6 across and 1 down, so the second colour is reached towards the lower
 * right.
 */
const ground = (from: string, to: string): Drawing => ({
  width: 750,
  height: 1000,
  body: `<defs><linearGradient id="g" x2=".6" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><path fill="url(#g)" d="M0 0h750v1000H0z"/><circle cx="660" cy="160" r="260" fill="#fff" opacity=".08"/><circle cx="60" cy="860" r="320" fill="#fff" opacity=".07"/>`,
});

export const pictures: Pictures = [
  [/^member-bg/, () => night],
  [/^vip-example/, () => object("bento-box")],
  [/^claim-period-bg/, () => ground("#0fa47a", "#066b4d")],
  [/^claim-content-box-bg/, () => ground("#ffffff", "#eefaf4")],
  [/^update-plus-card-bg/, () => ground("#f6dfb0", "#d9ab5c")],
  [/^change-inst-to-select/, () => icon("circle-check", "#00c179")],
  [/^my-newvip-banner/, strip("crown", "开通减脂服务", "营养教练一对一，陪你90天")],
  [/^my-renewvip-banner/, strip("wrapped-gift", "续费享老学员礼遇", "继续轻盈，不走回头路")],
  [/^my-service-banner/, strip("seedling", "我的减脂服务", "查看服务状态和会员权益")],
  [/^my-vip-remind/, () => banner("crown", 612, 420)],
];
