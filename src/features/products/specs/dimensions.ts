import type { ProductInfo, RenewWare, SpecValue } from "@/types/product";

export interface Dimension {
  /** 0 to 2. */
  place: number;
  name: string;
  values: SpecValue[];
}

/** What there is to choose of a product. A dimension without values can't be shown. */
export function dimensionsOf(product: ProductInfo | RenewWare): Dimension[] {
  const { isSpec, specsOneName, specsTwoName, specsThreeName } = product;
  const lists =
    "specsOneList" in product
      ? [product.specsOneList, product.specsTwoList, product.specsThreeList]
      : listsOf((product as ProductInfo).realSpecList);
  return [specsOneName, specsTwoName, specsThreeName]
    .slice(0, isSpec)
    .map((name, place) => ({ place, name: name ?? "", values: lists[place] ?? [] }))
    .filter(({ values }) => values.length > 0);
}

const listsOf = (lists: ProductInfo["realSpecList"]) => [
  lists?.SpecsListOne,
  lists?.SpecsListTwo,
  lists?.SpecsListThree,
];
