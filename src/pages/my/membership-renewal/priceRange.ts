import type { RenewWare } from "@/types/product";

/** What the units of a product cost, from the cheapest to the dearest. */
export function priceRange(units: RenewWare["specsList"]): string {
  const prices = (units ?? []).map(({ price }) => price ?? 0);
  if (prices.length === 0) return "";
  const least = `￥${Math.min(...prices)}`;
  return prices.length > 1 ? `${least}~${Math.max(...prices)}` : least;
}
