import type { HomeProduct } from "@/types/product";

const FULL = 1;
const TRIAL = 0;

/** The membership that users are to recommend: the last full one, else the first trial. */
export function recommendedId(products: HomeProduct[]): string | undefined {
  const offers = (type: number) =>
    products.filter(
      ({ productType, serviceType }) => productType === "service" && serviceType === type,
    );
  return (offers(FULL).at(-1) ?? offers(TRIAL)[0])?.id;
}
