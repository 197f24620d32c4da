/*
 * Answers the app's requests about wares: the home list, scene links, the detail page, the choice
 * of specs, renewals and posters. The handlers at the end look a ware up in the catalogue, and the
 * functions above them turn it into the shapes that the app reads. Prices with a coupon come from
 * priceFor, which gets the price of one unit: the cheapest on the detail page, the chosen one in
 * selectSpecs. Handlers with forAnyone also serve visitors, so member may be undefined there and
 * in the functions they call.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { HomeProduct, Product, ProductInfo, RenewWare, SpecValue } from "@/types/product";
import { on } from "../../api";
import { keepPicture, pictureData } from "../../pictures";
import { poster } from "../../pictures/poster";
import { refuse } from "../../refusal";
import { coinBalance } from "../coins";
import type { Member } from "../members";
import { relationOf } from "../shares";
import {
  cheapestOf,
  findWare,
  isSoldOut,
  specCount,
  type Unit,
  type Ware,
  wareOf,
  wares,
} from "./catalogue";
import { couponCards, priceFor } from "./coupons";

/**
 * The other product shapes are built on this one. A ware without pictures or banner gives empty
 * strings, so the paths are never undefined.
 */
export const listed = ({ id, name, pictures, banner }: Ware): Product => ({
  id,
  name,
  imagePath: pictures[0] ?? "",
  homeImagePath: banner ?? "",
});

/** What other places of the app lead to. */
const byScene: Record<string, string[]> = { DietitianCertTrain: ["2011"] };

const isService = ({ type }: Ware) => type === "NewVIP";

/**
 * A service with a renewalId gets serviceType 1, one without it 0, and goods get null.
 */
const onHomeTab = (ware: Ware): HomeProduct => ({
  ...listed(ware),
  productType: isService(ware) ? "service" : "goods",
  serviceType: isService(ware) ? Number(ware.renewalId !== undefined) : null,
});

const specNames = ({ specs }: Ware) => ({
  specsOneName: specs[0]?.name,
  specsTwoName: specs[1]?.name,
  specsThreeName: specs[2]?.name,
});

/**
 * A unit without a point price, or with 0, passes for visitors too. With a price of 50, a visitor
 * fails and a member needs at least 50 coins.
 */
const hasBeansFor = ({ point = 0 }: Unit, member?: Member) =>
  !point || (member !== undefined && coinBalance(member) >= point);

/** Whoever isn't signed in is asked to when she goes on. */
function buyTypeOf(unit: Unit, member?: Member) {
  // Checked first, so a sold-out unit gives 1 even to a member who also lacks the beans.
  if (isSoldOut(unit)) return 1;
  return member && !hasBeansFor(unit, member) ? 2 : 0;
}

/**
 * The place in this list is the number of the design: two posters of ware 2001 give product-2001-0
 * and product-2001-1. The poster handler turns an id back into its design by that place, so both
 * must use this function.
 */
const posterIds = ({ id, posters = 0 }: Ware) =>
  Array.from({ length: posters }, (_, design) => `product-${id}-${design}`);

/**
 * Before anything is chosen, the page shows the cheapest unit. Price, points, buyType and minSpec
 * all come from that one unit, so the specs marked at first fit the price beside them.
 */
function productInfo(ware: Ware, member?: Member): ProductInfo {
  const cheapest = cheapestOf(ware);
  // The discount decides whether a discountPrice is shown at all: with 0 it is null, not the same
  // price twice.
  const { discount, real, held } = priceFor(member, ware, cheapest.price);
  // A ware with fewer than three dimensions leaves the remaining ids undefined.
  const [specsIdOne, specsIdTwo, specsIdThree] = cheapest.values.map(({ id }) => id);
  return {
    ...listed(ware),
    subName: ware.subName,
    brandName: ware.brandName,
    productType: isService(ware) ? "service" : "goods",
    price: cheapest.price,
    point: cheapest.point,
    buyType: buyTypeOf(cheapest, member),
    originalPrice: cheapest.originalPrice,
    discountPrice: discount ? real : null,
    specsPrice: cheapest.price,
    couponId: held?.coupon.id ?? null,
    shareImagePath: "",
    videoPath: ware.hasVideo ? `/up/video/product-${ware.id}.mp4` : "",
    mediaList: ware.pictures.slice(1),
    description: ware.description,
    isSpec: specCount(ware),
    ...specNames(ware),
    realSpecList: {
      SpecsListOne: ware.specs[0]?.values ?? [],
      SpecsListTwo: ware.specs[1]?.values ?? [],
      SpecsListThree: ware.specs[2]?.values ?? [],
    },
    minSpec: { specsIdOne, specsIdTwo, specsIdThree },
    posterSize: ware.posters ?? 0,
    posterList: posterIds(ware).map((id) => ({ id, posterUrl: `/up/gpFile/poster-${id}.png` })),
    bindRenewProductId: ware.renewalId ?? "",
    baseSoldCount: 0,
    totalCount: ware.sold,
  };
}

const renewWare = (ware: Ware): RenewWare => ({
  ...listed(ware),
  isSpec: specCount(ware),
  ...specNames(ware),
  specsList: ware.specs.length ? ware.units.map(({ price }) => ({ price })) : [],
  specsOneList: ware.specs[0]?.values ?? [],
  specsTwoList: ware.specs[1]?.values ?? [],
  specsThreeList: ware.specs[2]?.values ?? [],
});

/**
 * A unit whose stock isn't counted is told as isStock false with stock 0, so the 0 means sold out
 * only together with isStock true.
 */
const specInfo = ({ id, price, point, originalPrice, stock, values }: Unit) => ({
  id,
  price,
  point,
  originalPrice,
  isStock: stock !== undefined,
  stock: stock ?? 0,
  specsNameOne: values[0]?.name,
  specsNameTwo: values[1]?.name,
  specsNameThree: values[2]?.name,
});

/**
 * Goes by the unit's own values: with one dimension only the first id is compared, and whatever
 * stands in the other two is ignored. A unit without values fits any choice.
 */
const isMadeOf = (chosen: (string | null)[]) => (unit: Unit) =>
  unit.values.every(({ id }: SpecValue, dimension) => id === chosen[dimension]);

export const handlers = [
  on($baseUrl.home_getHomeListByType).forAnyone(() =>
    wares()
      .filter(({ banner }) => banner)
      .map(onHomeTab),
  ),

  on($baseUrl.getProductByScene).forAnyone(({ data }) =>
    (byScene[data.scene] ?? []).map(wareOf).map(listed),
  ),

  /** Without an id, the main service; the points mall has no main product. */
  on($baseUrl.productDetail).forAnyone(({ member, data, page }) => {
    const isForBeans = page.includes("bean-product-detail");
    // The main service is simply the first ware of the catalogue, so the order of wares() matters
    // here.
    const ware = data.productId || isForBeans ? wareOf(data.productId) : wares()[0];
    if (!ware) throw refuse("商品不存在或已下架");
    return {
      productInfo: productInfo(ware, member),
      couponInfo: couponCards(member, ware),
      isVip: member !== undefined && member.vipType !== 1,
    };
  }),

  on($baseUrl.selectSpecs).forAnyone(({ member, data }) => {
    const ware = wareOf(data.productId);
    const chosen = [data.specsIdOne, data.specsIdTwo, data.specsIdThree];
    const unit = ware.units.find(isMadeOf(chosen));
    // A combination that no unit has is an ordinary answer, not a refusal.
    if (!unit) return { spec: null };
    const { real, held } = priceFor(member, ware, unit.price);
    // Stays undefined for visitors, who therefore get no hint about beans. A message of the unit
    // itself goes before the hint.
    const lacksBeans = member && !hasBeansFor(unit, member);
    return {
      spec: specInfo(unit),
      couponId: held?.coupon.id ?? null,
      realPrice: real,
      msg: unit.msg ?? (lacksBeans ? "营养豆不足，去赚取营养豆" : null),
    };
  }),

  on($baseUrl.getAllRenew).forMember(() =>
    wares()
      .filter(({ type }) => type === "RenewVIP")
      .map(renewWare),
  ),

  on($baseUrl.shareProductPoster).forMember(({ member, data }) => ({
    rmdId: relationOf(member, findWare(data.productId)?.id ?? "", "Product").id,
  })),

  on($baseUrl.shareProductPosterOne).forMember(async ({ data }) => {
    const ware = wareOf(data.productId);
    // Looking the id up among those of this ware gives the design, 1 for product-2001-1, and -1
    // for an unknown id or one of another ware.
    const design = posterIds(ware).indexOf(data.posterId);
    if (design < 0) throw refuse("海报模板不存在");
    // At most the first picture is loaded; a ware without pictures leaves the list empty.
    const images = await Promise.all(ware.pictures.slice(0, 1).map(pictureData));
    const content = { title: ware.name, desc: ware.subName, images };
    return { poster: keepPicture(poster(design, content)) };
  }),
];
