/*
 * Builds the orders that sample members start with, so that the order pages have something to
 * show. Short seeds name a product, a state and an age; order fills in the rest from the catalogue
 * and the member. seedOrders puts the unpaid, membership and, for one member, the many-sided seeds
 * together and sorts them. They are placed straight into their states: settle doesn't run, so no
 * coins are spent and no days added for them.
 */
import dayjs from "dayjs";
import type { OrderStatus, OrderType } from "@/types/order";
import { isSample, type Member } from "../members";
import { addresses } from "./addresses";
import { cheapestOf, specName, wareOf } from "./catalogue";
import type { Order, Refund } from "./orders";
import { delivered, packing, travelling } from "./parcels";

/**
 * What a seed must say, plus any field of an order it wants to set itself. goods is left out
 * because order builds it from productId, point and price.
 */
interface Seed extends Partial<Omit<Order, "goods">> {
  id: string;
  type: OrderType;
  status: OrderStatus;
  productId: string;
  /**
   * Fractions count: at 46.2 hours an unpaid order has 1.8 hours left before ordersOf cancels it
   * at 48.
   */
  hoursAgo: number;
  /** In beans; `price` is then what is paid in money besides. */
  point?: number;
  price?: number;
}

/**
 * Keeps the parcel in step with the status: 2 is still being packed, 3 is on its way, and anything
 * above, refunds included, has arrived. Cancelled and unpaid orders (0 and 1) have none.
 */
function parcelAt(status: OrderStatus) {
  if (status === 2) return packing(5);
  if (status === 3) return travelling();
  return status > 3 ? delivered() : undefined;
}

function order(member: Member, { productId, hoursAgo, point = 0, price, ...seed }: Seed): Order {
  const ware = wareOf(productId);
  // The cheapest unit gives the price unless the seed does. With 3000 beans and a price of 9.9
  // both are due; with 1200 beans and no price the money is 0.
  const unit = cheapestOf(ware);
  // Decides on address and parcel alike: both exist for type 1 alone. As seed is spread last
  // below, its own fields win over the defaults.
  const { expressType = ware.expressType } = seed;
  return {
    bigType: point ? "point" : seed.type.endsWith("VIP") ? "service" : "money",
    createdAt: dayjs().subtract(hoursAgo, "hour"),
    goods: {
      productId,
      specsId: ware.specs.length ? unit.id : undefined,
      name: ware.name,
      specName: specName(unit),
      picture: ware.pictures[0] ?? "",
      price: price ?? (point ? 0 : unit.price),
      point,
    },
    amount: 1,
    discount: 0,
    expressType,
    address: expressType === 1 ? (addresses(member)[0] ?? sampleAddress(member)) : undefined,
    formContent: "",
    note: "",
    isAnonymous: false,
    parcel: expressType === 1 ? parcelAt(seed.status) : undefined,
    ...seed,
  };
}

/**
 * Stands in when the member has saved no address, so that a seeded order to be delivered still
 * shows one.
 */
const sampleAddress = ({ nickName }: Member) => ({
  id: "",
  userName: nickName,
  mobile: "13912345678",
  province: "上海市",
  city: "上海市",
  country: "徐汇区",
  details: "漕溪北路88号",
  fullAddress: "上海市上海市徐汇区漕溪北路88号",
  isDefault: false,
  tagList: [],
});

/** To try a payment. */
const unpaid: Seed[] = [
  { id: "1001", type: "Ordinary", status: 1, productId: "2031", hoursAgo: 1 },
  { id: "1002", type: "Ordinary", status: 1, productId: "2032", hoursAgo: 12.5 },
];

/**
 * Wrapped in an object so that it can be spread into a seed. more comes last and may replace the
 * defaults, as the seed with empty reasons does.
 */
const refund = (from: OrderStatus, money: number, more?: Partial<Refund>): { refund: Refund } => ({
  refund: {
    reasons: ["2.商品与描述不符", "5.颜色和想象的不一样"],
    suggest: "希望商品图片更接近实物",
    money,
    appliedAt: dayjs().subtract(30, "hour"),
    from,
    ...more,
  },
});
/**
 * A function, so that the time is reckoned when the seeds are built and not when the module is
 * loaded.
 */
const dayAgo = () => dayjs().subtract(1, "day");

const photo = { id: "1", materialType: 1, materialUrl: "/up/product/ware-shake-1.png" } as const;
const film = { id: "2", materialType: 0, materialUrl: "/up/video/rating.mp4" } as const;

/** Of each kind in each state, so that every button of the order pages can be tried. */
const everyKind = (): Omit<Seed, "id">[] => [
  { type: "NewVIP", status: 1, productId: "2002", hoursAgo: 46.2 },
  { type: "RenewVIP", status: 1, productId: "2102", hoursAgo: 20 },
  { type: "Ordinary", status: 2, productId: "2022", hoursAgo: 26 },
  { type: "Ordinary", status: 2, productId: "2021", hoursAgo: 28, remindedAt: dayjs() },
  { type: "Ordinary", status: 3, productId: "2023", hoursAgo: 60, discount: 10 },
  {
    type: "Ordinary",
    status: 4,
    productId: "2022",
    hoursAgo: 90,
    referrer: { nickName: "沈嘉禾", imagePath: "/up/duvize/Image/head-man-5.png" },
  },
  {
    type: "Ordinary",
    status: 5,
    productId: "2023",
    hoursAgo: 200,
    rating: { text: "可可味像在喝甜品，三点喝一杯就不馋零食了。", media: [photo, film] },
  },
  {
    type: "Ordinary",
    status: 6,
    productId: "2021",
    hoursAgo: 100,
    ...refund(4, 199, { wayBack: "awaited" }),
  },
  {
    type: "Ordinary",
    status: 7,
    productId: "2032",
    hoursAgo: 240,
    ...refund(2, 99, { paidBackAt: dayAgo() }),
  },
  {
    type: "Ordinary",
    status: 8,
    productId: "2022",
    hoursAgo: 300,
    ...refund(4, 39, { refusal: { notes: "商品已拆封使用", at: dayAgo() } }),
  },
  { type: "Ordinary", status: 0, productId: "2023", hoursAgo: 320 },
  { type: "Ordinary", status: 2, productId: "2022", hoursAgo: 330, point: 1200 },
  { type: "Ordinary", status: 4, productId: "2023", hoursAgo: 340, point: 3000, price: 9.9 },
  { type: "Ordinary", status: 5, productId: "2032", hoursAgo: 350, point: 2600 },
  { type: "Course", status: 1, productId: "2011", hoursAgo: 2 },
  { type: "Course", status: 4, productId: "2011", hoursAgo: 400 },
  { type: "GuardPeriod", status: 10, productId: "2102", hoursAgo: 420 },
  { type: "RenewVIP", status: 4, productId: "2102", hoursAgo: 900 },
  { type: "ActingCard", status: 9, productId: "2002", hoursAgo: 440 },
  { type: "Exchange", status: 2, productId: "2022", hoursAgo: 460 },
  { type: "Exchange", status: 3, productId: "2022", hoursAgo: 470 },
  { type: "Dream", status: 1, productId: "2021", hoursAgo: 4 },
  { type: "Dream", status: 4, productId: "2021", hoursAgo: 500 },
  { type: "SupportDream", status: 1, productId: "2021", hoursAgo: 6 },
  { type: "SupportDream", status: 4, productId: "2021", hoursAgo: 520 },
  {
    type: "Ordinary",
    status: 6,
    productId: "2022",
    hoursAgo: 540,
    ...refund(4, 39, { wayBack: "sent" }),
  },
  {
    type: "Ordinary",
    status: 6,
    productId: "2023",
    hoursAgo: 550,
    ...refund(4, 89, { wayBack: "received" }),
  },
  {
    type: "RenewVIP",
    status: 6,
    productId: "2102",
    hoursAgo: 560,
    discount: 20,
    coins: 2000,
    ...refund(4, 279, { reasons: [], suggest: "" }),
  },
  { type: "GuardPeriod", status: 6, productId: "2102", hoursAgo: 570, ...refund(10, 69.77) },
];

/** Her membership. */
export const firstOrderId = ({ id }: Member) => `${id}01`;

/** With the kit: on its way to those who wait, in use by all others. */
function membership(member: Member): Seed[] {
  // Type 1 has no service, so there is no order that could have begun one. The return also narrows
  // vipType to the keys of the table below.
  if (member.vipType === 1) return [];
  // Among those of type 2, whoever still needs a dietitian has the kit in packing (2), the others
  // have it on the way (3).
  const statuses = { 2: member.needsDietitian ? 2 : 3, 3: 10, 4: 4, 5: 5 } as const;
  // The rating is set whatever the status, but listItem shows it in state 5 alone. The age is in
  // whole hours, so the order may seem up to an hour younger than the member.
  return [
    {
      id: firstOrderId(member),
      type: "NewVIP",
      status: statuses[member.vipType],
      productId: "2001",
      hoursAgo: dayjs().diff(member.createdAt, "hour"),
      rating: { text: "教练很耐心，三个月瘦了18斤，没有饿过肚子。", media: [photo] },
    },
  ];
}

export function seedOrders(member: Member): Order[] {
  if (!isSample(member)) return [];
  const all = member.mobile?.endsWith("13800000004") ? everyKind() : [];
  // For a member with id 7 the membership order is 701 and the others run 710, 711 and so on. The
  // unpaid ones have the same ids for each sample member, as orderOf searches one member's list.
  // Sorting by date gives the order from new to old that ordersOf promises and place keeps up.
  return [
    ...unpaid,
    ...membership(member),
    ...all.map((seed, place) => ({ ...seed, id: `${member.id}${10 + place}` })),
  ]
    .map((seed) => order(member, seed))
    .toSorted((one, other) => other.createdAt.diff(one.createdAt));
}
