import type { CouponInfo } from "./coupon";

/** What is on sale, as lists show it. */
export interface Product {
  id: string;
  name: string;
  imagePath: string;
  /** A banner made for the home tab. */
  homeImagePath?: string | null;
}

/** One of the home tab. */
export interface HomeProduct extends Product {
  /** "service" is a membership, all else goods. */
  productType: string;
  /** Of a membership: 1 the full one, 0 a trial. */
  serviceType?: number | null;
}

/** A value of a spec dimension, such as "90天" of "套餐". */
export interface SpecValue {
  id: string;
  name: string;
}

/** How many spec dimensions a product has; with 0 it is bought as it is. */
export type SpecCount = 0 | 1 | 2 | 3;

interface SpecNames {
  specsOneName?: string | null;
  specsTwoName?: string | null;
  specsThreeName?: string | null;
}

/** A product in full. Money is in yuan. */
export interface ProductInfo extends Product, SpecNames {
  subName?: string | null;
  brandName?: string | null;
  /** "service" is a membership, all else goods. */
  productType: string;
  price: number;
  originalPrice: number;
  /** With the product's coupon. */
  discountPrice?: number | null;
  /** While no spec is chosen. */
  specsPrice?: number | string | null;
  /** Price in nutrition beans. */
  point?: number | null;
  /** The coupon that applies; empty without one. */
  couponId?: string | null;
  /** Of the share card; `imagePath` stands in for it. */
  shareImagePath?: string | null;
  videoPath?: string | null;
  /** Pictures after the main one. */
  mediaList?: string[] | null;
  /** HTML, also with videos. */
  description?: string | null;
  /** For beans: 1 sold out, 2 the user has too few; with specs it is each unit that counts. */
  buyType?: number | null;
  isSpec: SpecCount;
  realSpecList?: {
    SpecsListOne?: SpecValue[] | null;
    SpecsListTwo?: SpecValue[] | null;
    SpecsListThree?: SpecValue[] | null;
  } | null;
  /** The cheapest combination. */
  minSpec?: {
    specsIdOne?: string | null;
    specsIdTwo?: string | null;
    specsIdThree?: string | null;
  } | null;
  posterSize?: number | null;
  posterList?: { id: string; posterUrl: string }[] | null;
  /** What members renew in its place. */
  bindRenewProductId?: string | null;
  /** What was sold is the sum of both. */
  baseSoldCount?: number | null;
  totalCount?: number | null;
}

export interface ProductDetail {
  productInfo: ProductInfo;
  couponInfo?: CouponInfo[] | null;
  isVip?: boolean | null;
}

/** A unit of the stock: one combination of spec values. */
export interface SpecInfo {
  id: string;
  price: number | null;
  originalPrice?: number | null;
  point?: number | null;
  /** Its stock is counted. */
  isStock: boolean;
  stock: number;
  specsNameOne?: string | null;
  specsNameTwo?: string | null;
  specsNameThree?: string | null;
}

export interface SpecRequest {
  productId: string;
  isSpec: SpecCount;
  /** Null where nothing is chosen, or there is nothing to choose. */
  specsIdOne: string | null;
  specsIdTwo: string | null;
  specsIdThree: string | null;
}

export interface SpecAnswer {
  /** Missing while the values name no unit. */
  spec?: SpecInfo | null;
  /** The best coupon for it. */
  couponId?: string | null;
  /** After that coupon. */
  realPrice?: number | null;
  /** Why the user can't have it for beans. */
  msg?: string | null;
}

/** A product of the points mall, as its lists show it. */
export interface BeanProduct extends Pick<Product, "id" | "name" | "imagePath"> {
  /** In beans, and what is paid in yuan besides. */
  point: number;
  price: number;
  originalPrice: number;
  /** How often it was exchanged. */
  volume: number;
  /** The user can have it. */
  isExchange: boolean;
}

export interface BeanProductQuery {
  keyword: string;
  pageIndex: number;
  pageSize: number;
  sortPoint: 0;
  /** 0 all, 1 what the user can have, 2 what costs no money. */
  type: number;
}

/** A product that prolongs a membership. */
export interface RenewWare extends Product, SpecNames {
  isSpec: SpecCount;
  specsList?: Pick<SpecInfo, "price">[] | null;
  specsOneList?: SpecValue[] | null;
  specsTwoList?: SpecValue[] | null;
  specsThreeList?: SpecValue[] | null;
}
