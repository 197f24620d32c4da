import { expect, test } from "vitest";
import type { SpecInfo } from "@/types/product";
import { footOf, specButtonOf } from "./beanButtons";

test.each([
  [2, 0, "lacksBeans"],
  [1, 0, "soldOut"],
  [0, 0, "exchange"],
  [null, 0, "exchange"],
  [1, 2, "exchange"],
  [2, 1, "exchange"],
] as const)(
  "with the buy type %s and %i dimensions the page offers %s",
  (buyType, isSpec, foot) => {
    expect(footOf({ buyType, isSpec })).toBe(foot);
  },
);

const unit = (stock: number, isStock = true): SpecInfo => ({ id: "1", price: 0, isStock, stock });

test.each([
  [undefined, { text: "确定" }],
  [{ spec: null, msg: "不够" }, { text: "确定" }],
  [{ spec: unit(0), msg: "不够" }, { text: "库存不足" }],
  [
    { spec: unit(3), msg: "不够" },
    { text: "不够", leadsTo: "guide" },
  ],
  [
    { spec: unit(0, false), msg: "" },
    { text: "确定", leadsTo: "order" },
  ],
])("the answer %j gives the button %j", (answer, button) => {
  expect(specButtonOf(answer)).toEqual(button);
});
