/*
 * Builds the wares that the shop sells for money: services, their renewals, goods and the guard
 * period. Each ware spreads in its `specs` and `units` from one of two helpers: `choice`
 * multiplies out the spec values and asks a callback for each price, while `single` makes the one
 * unit of a ware without specs. Ids are derived from positions, so the order of values in a list
 * is part of the data. Everything is a function that builds new objects, because `sold` and
 * `stock` can change later.
 */
import type { Unit, Ware } from "./catalogue";

/**
 * Numbered from 0, so a count of 4 ends at -3. The count must match the image files that exist.
 */
const pictures = (name: string, count: number) =>
  Array.from({ length: count }, (_, place) => `/up/product/ware-${name}-${place}.png`);

/**
 * What a unit may set for itself. Only the price is required; `id` and `values` are filled in by
 * the helpers.
 */
export type Price = Partial<Omit<Unit, "id" | "values">> & { price: number };

/**
 * The rest is spread last, so an `originalPrice` that is given wins over the derived one. Without
 * it, a price of 399 gives 498.75, rounded up to 499.
 */
const unit = (id: string, { price, ...rest }: Price): Unit => ({
  id,
  values: [],
  price,
  originalPrice: Math.ceil(price * 1.25),
  ...rest,
});

/** Every combination of the values has a unit, except those that `priceOf` leaves out. */
export function choice(
  id: string,
  dimensions: [name: string, values: string[]][],
  priceOf: (...places: number[]) => Price | undefined,
): Pick<Ware, "specs" | "units"> {
  // A value's id holds the ware, the dimension and the place: the third colour of ware 2021 is
  // 2021-0-2. Inserting a value in the middle therefore shifts the ids after it.
  const specs = dimensions.map(([name, values], dimension) => ({
    name,
    values: values.map((value, place) => ({ id: `${id}-${dimension}-${place}`, name: value })),
  }));
  // Starts from one empty combination and lengthens each by every value of the next dimension.
  // Three colours and two versions grow from 1 to 3 to 6 lists: [0,0], [0,1], [1,0] and so on, the
  // last dimension changing fastest. With no dimensions the single empty combination would remain.
  const places = specs.reduce<number[][]>(
    (known, { values }) => known.flatMap((chosen) => values.map((_, place) => [...chosen, place])),
    [[]],
  );
  const units = places.flatMap((chosen) => {
    // The callback gets one place per dimension, in the order in which the dimensions are listed.
    const price = priceOf(...chosen);
    // Turns the places back into the spec values themselves, one from each dimension, so that a
    // unit shares its value objects with `specs`.
    const values = specs.flatMap((spec, dimension) => spec.values[chosen[dimension] ?? 0] ?? []);
    // The test is on the price object, not the amount, so a unit that costs 0 is kept and only
    // undefined drops one. The id joins the ware and the places, as in 2021-2-1, and `values`
    // replaces the empty list from `unit`.
    return price ? [{ ...unit([id, ...chosen].join("-"), price), values }] : [];
  });
  return { specs, units };
}

/**
 * The unit takes the ware's own id. With `specs` empty, `unitOf` returns this unit whatever spec
 * id it is asked for.
 */
export const single = (id: string, price: Price): Pick<Ware, "specs" | "units"> => ({
  specs: [],
  units: [unit(id, price)],
});

const film = (name: string) => `<video controls src="/up/video/${name}.mp4"></video>`;
/**
 * The place defaults to 1, the second picture, so a ware that uses the default needs a picture
 * count of at least 2.
 */
const picture = (name: string, place = 1) => `<img src="/up/product/ware-${name}-${place}.png">`;

const service = (what: string) =>
  `<h3>${what}</h3><p>注册营养师一对一陪你：每天点评三餐，每周调整餐单，平台期有人一起想办法。</p>${film("service-day")}<h3>你会收到</h3><p>减脂工具箱一份：智能体脂秤、软尺、控油喷壶和食物手册。</p>${picture("service", 2)}<p>开通后请选择你的专属营养教练，并预约开始减脂的日期。</p>`;

/**
 * Where prices stand in a list, they are matched to the spec values by place. `at` gives undefined
 * past the end, so a value added without a price gets no unit. Other modules name these ids, among
 * them the coupons and the bought memberships.
 */
const services = (): Ware[] => [
  {
    id: "2001",
    type: "NewVIP",
    name: "90天营养减脂服务",
    subName: "专属营养教练一对一，餐单、点评、陪伴一次配齐",
    pictures: pictures("service", 4),
    banner: "/up/product/service-full.png",
    hasVideo: true,
    description: service("90天，养成吃不胖的习惯"),
    expressType: 1,
    ...choice("2001", [["服务套餐", ["90天标准版", "90天尊享版", "180天安心版"]]], (plan) =>
      [
        { price: 2980, days: 90 },
        { price: 3680, days: 90 },
        { price: 4980, days: 180 },
      ].at(plan),
    ),
    renewalId: "2101",
    posters: 3,
    days: 90,
    sold: 12_806,
  },
  {
    id: "2002",
    type: "NewVIP",
    name: "30天体验营",
    subName: "先试一个月，再决定",
    pictures: pictures("trial", 2),
    banner: "/up/product/service-trial.png",
    description:
      "<p>三十天里，营养教练带你走完一遍称重、拍餐、调整的节奏。不寄工具箱，用你自己的秤就好。</p>",
    expressType: 0,
    ...single("2002", { price: 399 }),
    days: 30,
    sold: 4312,
  },
  {
    id: "2003",
    type: "Ordinary",
    name: "一对一营养咨询",
    subName: "40分钟语音，问清楚怎么吃",
    pictures: pictures("talk", 2),
    banner: "/up/product/service-talk.png",
    description: "<p>付款后24小时内，营养师会按你留下的问题联系你。</p>",
    expressType: 2,
    form: {
      title: "你想咨询什么？",
      desc: "写下身高、体重和最困扰你的饮食问题，营养师会提前准备。",
    },
    ...single("2003", { price: 129 }),
    sold: 986,
  },
  {
    id: "2011",
    type: "Course",
    name: "家庭营养师认证课",
    subName: "28节视频课，学完可考证",
    pictures: pictures("course", 2),
    description: `<p>从看懂配料表到给全家配餐。</p>${film("course-first")}${film("course-second")}`,
    expressType: 0,
    ...single("2011", { price: 1280 }),
    sold: 2075,
  },
];

/**
 * Coupons for renewals depend on these prices: coupon 3011 counts from 900, so it already fits the
 * 30 days at 980, while 3012 counts from 3000 and fits only the 180 days at 3980. The family ware
 * computes its price from the places: three people, 90 days and voice make 1680 + 700 + 2400 + 200
 * = 4980, and that pairing of people and length is sold out.
 */
const renewals = (): Ware[] => [
  {
    id: "2101",
    type: "RenewVIP",
    name: "营养减脂服务续费",
    subName: "老学员专享",
    pictures: pictures("service", 1),
    description: "",
    expressType: 0,
    ...choice("2101", [["续费时长", ["30天", "90天", "180天"]]], (length) =>
      [
        { price: 980, days: 30 },
        { price: 2380, days: 90 },
        { price: 3980, days: 180 },
      ].at(length),
    ),
    sold: 3120,
  },
  {
    id: "2102",
    type: "RenewVIP",
    name: "维持期陪伴30天",
    subName: "体重稳住，习惯留下",
    pictures: pictures("trial", 1),
    description: "",
    expressType: 0,
    ...single("2102", { price: 299 }),
    days: 30,
    sold: 1544,
  },
  {
    id: "2103",
    type: "RenewVIP",
    name: "家庭续费套餐",
    subName: "一起瘦，更容易坚持",
    pictures: pictures("talk", 1),
    description: "",
    expressType: 0,
    ...choice(
      "2103",
      [
        ["人数", ["双人", "三人"]],
        ["续费时长", ["30天", "90天"]],
        ["点评方式", ["文字", "语音"]],
      ],
      (people, length, way) => ({
        price: 1680 + people * 700 + length * 2400 + way * 200,
        days: length ? 90 : 30,
        stock: people && length ? 0 : 20,
      }),
    ),
    sold: 208,
  },
];

/**
 * A stock of 0 keeps a unit in the list but sold out, as with the third colour of the scale,
 * whereas undefined leaves it out altogether. The shake has 4 × 3 × 2 = 24 combinations, less the
 * smallest size in a gift box for each of four flavours, so 20 units. Its largest boxed size costs
 * 89 + 170 + 20 = 279.
 */
const goods = (): Ware[] => [
  {
    id: "2021",
    type: "Ordinary",
    name: "智能体脂秤",
    subName: "蓝牙连接，上称即记录",
    brandName: "Tarvina",
    pictures: pictures("scale", 3),
    hasVideo: true,
    description: `${film("scale-hello")}<p>赤脚站稳五秒，十三项指标同步到App。</p>${picture("scale")}${film("scale-bye")}`,
    expressType: 1,
    ...choice(
      "2021",
      [
        ["颜色", ["云朵白", "薄荷绿", "石墨黑"]],
        ["版本", ["标准版", "心率版"]],
      ],
      (colour, version) => ({
        price: version ? 269 : 199,
        stock: colour === 2 ? 0 : 12,
      }),
    ),
    sold: 5340,
  },
  {
    id: "2022",
    type: "Ordinary",
    name: "控油喷壶",
    subName: "一喷一克，油量看得见",
    brandName: "Tarvina",
    pictures: pictures("spray", 2),
    description: `<p>玻璃瓶身，可拆洗。</p>${picture("spray")}`,
    expressType: 1,
    ...single("2022", { price: 39, stock: 60 }),
    sold: 8021,
  },
  {
    id: "2023",
    type: "Ordinary",
    name: "高蛋白代餐奶昔",
    subName: "每杯20克蛋白质，饱到下一餐",
    brandName: "轻食实验室",
    pictures: pictures("shake", 4),
    description: "<p>用200毫升温水或脱脂奶冲调，摇匀即可。</p>",
    expressType: 1,
    ...choice(
      "2023",
      [
        ["口味", ["可可", "抹茶", "草莓", "原味燕麦"]],
        ["规格", ["7杯装", "14杯装", "28杯装"]],
        ["包装", ["简装", "礼盒"]],
      ],
      (taste, size, wrapping) =>
        size === 0 && wrapping
          ? undefined
          : { price: 89 + size * 85 + wrapping * 20, stock: taste === 2 ? 0 : 40 },
    ),
    sold: 15_230,
  },
  {
    id: "2024",
    type: "Ordinary",
    name: "便携分格餐盒",
    subName: "主食、蛋白、蔬菜各就各位",
    brandName: "轻食实验室",
    pictures: pictures("box", 1),
    description: "",
    expressType: 1,
    ...single("2024", { price: 59, stock: 0 }),
    sold: 3002,
  },
  {
    id: "2031",
    type: "Ordinary",
    name: "家用静音走步机",
    subName: "边追剧边走够八千步",
    brandName: "Tarvina",
    pictures: pictures("walk", 2),
    description: "<p>折叠后可立在门后，送货上门。</p>",
    expressType: 1,
    ...single("2031", { price: 1980, stock: 9 }),
    sold: 411,
  },
  {
    id: "2032",
    type: "Ordinary",
    name: "营养师的一百道家常菜",
    subName: "每道菜都标好热量",
    brandName: "Tarvina",
    pictures: pictures("book", 2),
    description: "<p>精装，256页。</p>",
    expressType: 1,
    ...single("2032", { price: 99, stock: 150 }),
    sold: 1907,
  },
];

/**
 * Here the days stand on the units alone, since each choice has its own length.
 */
const guardPeriod = (): Ware => ({
  id: "2201",
  type: "GuardPeriod",
  name: "守护期服务",
  subName: "减脂结束后，营养教练继续守护你",
  pictures: pictures("guard", 1),
  description: "",
  expressType: 0,
  ...choice("2201", [["守护期天数", ["30天", "60天", "90天", "180天"]]], (length) =>
    [
      { price: 99, days: 30 },
      { price: 188, days: 60 },
      { price: 268, days: 90 },
      { price: 498, days: 180 },
    ].at(length),
  ),
  sold: 862,
});

/**
 * Builds a new list at every call; `wares` in the catalogue is where the shared one is kept.
 */
export const seeds = (): Ware[] => [...services(), ...renewals(), ...goods(), guardPeriod()];
