/*
 * Gives every order step two looks, a red badge for names ending in _1 and a grey sign for _0, and
 * refunds a receipt.
 */
import { badge, icon, object } from "../shapes";
import type { Pictures } from "../words";

const steps = { lanshou: "package", paisong: "truck", yilingqu: "badge-check" };

export const pictures: Pictures = [
  [/^refund-detail-msg$/, () => object("receipt")],
  ...Object.entries(steps).flatMap(([step, sign]): Pictures => [
    [new RegExp(`^icon-wode-dingdan.*-${step}_1$`), () => badge(sign, "#f04a32")],
    [new RegExp(`^icon-wode-dingdan.*-${step}_0$`), () => icon(sign, "#98a39e")],
  ]),
];
