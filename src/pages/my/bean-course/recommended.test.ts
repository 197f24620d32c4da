import { expect, test } from "vitest";
import type { HomeProduct } from "@/types/product";
import { recommendedId } from "./recommended";

const product = ([id = "", kind]: string): HomeProduct => ({
  ...{ id, name: id, imagePath: "" },
  productType: kind === "x" ? "goods" : "service",
  serviceType: kind === "x" ? null : Number(kind),
});

test.each([
  [["A0", "B1", "C1", "D0"], "C"],
  [["A0", "D0"], "A"],
  [["Ax"], undefined],
])("of %o, %s is recommended", (products, id) => {
  expect(recommendedId(products.map(product))).toBe(id);
});
