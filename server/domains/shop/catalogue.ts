import type { ExpressType } from "@/types/checkout";
import type { OrderType } from "@/types/order";
import type { SpecCount, SpecValue } from "@/types/product";
import { shared } from "../../records";
import { refuse } from "../../refusal";
import { beanSeeds } from "./beanSeeds";
import { seeds } from "./catalogueSeeds";

/** What the shop sells, for money or for beans. */
export interface Ware {
  readonly id: string;
  /** What an order of it is. */
  readonly type: Extract<OrderType, "NewVIP" | "RenewVIP" | "Course" | "Ordinary" | "GuardPeriod">;
  readonly name: string;
  readonly subName: string;
  readonly brandName?: string;
  /** The first one is the main one. */
  readonly pictures: string[];
  /** Of the home tab, on which it stands with one. */
  readonly banner?: string;
  readonly hasVideo?: boolean;
  /** HTML. */
  readonly description: string;
  readonly expressType: ExpressType;
  readonly form?: { title: string; desc: string };
  readonly specs: { name: string; values: SpecValue[] }[];
  readonly units: Unit[];
  /** What members renew in its place. */
  readonly renewalId?: string;
  /** Designs of its posters. */
  readonly posters?: number;
  /** Of service. */
  readonly days?: number;
  sold: number;
}

/** One combination of spec values; the only one of a ware without specs. */
export interface Unit {
  readonly id: string;
  readonly values: SpecValue[];
  readonly price: number;
  /** In beans, which are paid beside the price. */
  readonly point?: number;
  /** Why nobody can have it now. */
  readonly msg?: string;
  readonly originalPrice: number;
  readonly days?: number;
  /** Left; not counted if missing. */
  stock?: number;
}

export const wares = shared((): Ware[] => [...seeds(), ...beanSeeds()]);

export const findWare = (id: string | undefined) => wares().find((ware) => ware.id === String(id));

export function wareOf(id: string | undefined): Ware {
  const ware = findWare(id);
  if (!ware) throw refuse("商品不存在或已下架");
  return ware;
}

export const isSoldOut = ({ stock = 1 }: Unit) => stock <= 0;

export const isForBeans = ({ units }: Ware) => units.some(({ point }) => point);

export const specCount = ({ specs }: Ware) => specs.length as SpecCount;

export function unitOf(ware: Ware, specsId: string | null | undefined): Unit {
  const unit = ware.units.find(({ id }) => (ware.specs.length ? id === specsId : true));
  if (!unit) throw refuse("请选择商品规格");
  return unit;
}

/** What is shown of a ware before a spec is chosen. */
export function cheapestOf({ units }: Ware): Unit {
  const [cheapest] = units.toSorted(
    (one, other) => one.price - other.price || (one.point ?? 0) - (other.point ?? 0),
  );
  if (!cheapest) throw refuse("商品不存在或已下架");
  return cheapest;
}

export const specName = ({ values }: Unit) => values.map(({ name }) => name).join(" ");
