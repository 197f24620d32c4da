/*
 * Builds the goods of the points mall from a table with one row for each. A row's place decides
 * its id, its picture names, its brand, its sales figure and whether choices or soldOut apply to
 * it. Goods with an entry in choices take their units and prices from there; the rest get a single
 * unit from the row. Each call builds new objects, so changing one result leaves the next
 * untouched.
 */
import type { Ware } from "./catalogue";
import { choice, type Price, single } from "./catalogueSeeds";

/** Beans, yuan besides, and what it costs elsewhere. */
type Row = [name: string, subName: string, beans: number, yuan: number, market: number];

/**
 * The 40 rows become the ids 4001 to 4040. New rows belong at the end: one put in between would
 * shift all later ids and leave choices and soldOut pointing at other goods.
 */
const rows: Row[] = [
  ["运动摇摇杯", "600毫升，刻度清楚，不漏水", 300, 0, 39],
  ["蜂蜜柚子茶", "独立小包装，10条", 300, 9.9, 35],
  ["双层玻璃杯", "装热水也不烫手", 420, 0, 49],
  ["陶瓷茶壶", "一壶两杯，下午三点喝一杯", 9800, 0, 128],
  ["便携餐具三件套", "带饭上班，自带餐具", 260, 0, 29],
  ["厨房定时器", "磁吸在冰箱上，到点就响", 380, 19.9, 45],
  ["分格便当盒", "主食、蛋白、蔬菜各就各位", 900, 0, 69],
  ["速干运动袜", "三双装", 360, 0, 39],
  ["遮阳帽", "散步也要防晒", 680, 0, 79],
  ["轻便双肩包", "装得下瑜伽垫和饭盒", 2600, 39, 199],
  ["运动毛巾", "吸汗快干", 240, 0, 25],
  ["羽毛球三只装", "周末约朋友打一场", 320, 0, 36],
  ["拳击手套", "把压力打出去", 3200, 29.9, 159],
  ["滑板车", "最后一公里不打车", 12000, 199, 499],
  ["足球", "陪孩子踢一场", 1500, 0, 99],
  ["助眠香薰蜡烛", "薰衣草味，睡得好才瘦得好", 780, 0, 69],
  ["桌面小绿植", "看一眼，歇一歇", 450, 0, 39],
  ["成长日记本", "写下每一天的小变化", 280, 0, 32],
  ["签字笔礼盒", "写下目标，贴在冰箱上", 520, 0, 59],
  ["经络刷", "洗澡时用三分钟", 340, 0, 35],
  ["即食鸡蛋干", "20克蛋白质的加餐", 260, 5, 29],
  ["原味混合坚果", "每日一小包，7包", 560, 9.9, 59],
  ["低脂牛奶一箱", "250毫升×12", 1200, 19.9, 66],
  ["新鲜蓝莓", "125克×4盒，冷链到家", 980, 15, 88],
  ["牛油果礼盒", "6个装，熟成刚好", 1300, 0, 79],
  ["高山西兰花", "助农直发，3斤", 460, 6.6, 36],
  ["赣南脐橙", "5斤装", 720, 9.9, 49],
  ["全麦面包", "无糖无油，8片", 380, 0, 28],
  ["番茄罐头", "一罐顶三个番茄", 240, 0, 19],
  ["糙米饭团", "微波两分钟，6只", 480, 8.8, 45],
  ["保湿护手霜", "做完饭擦一擦", 300, 0, 29],
  ["棉柔手套", "冬天跑步不冻手", 350, 0, 39],
  ["羊毛围巾", "瘦下来，围巾也好看", 2200, 0, 169],
  ["太阳镜", "户外快走必备", 1600, 0, 139],
  ["折叠雨伞", "下雨也去走八千步", 620, 0, 69],
  ["头戴耳机", "听着课走路", 8600, 99, 399],
  ["体温计", "家里常备", 560, 0, 49],
  ["手电筒", "夜跑更安全", 640, 0, 59],
  ["小熊玩偶", "陪你早点睡", 1100, 0, 89],
  ["营养师家常菜谱", "一百道菜，都标好热量", 900, 0, 99],
];

/** Those that aren't sold as they are. */
const choices: Record<number, () => Pick<Ware, "specs" | "units">> = {
  // The place of the colour sets the beans: 300, 320 and 340. The row's own price isn't used here,
  // so a change has to be made in both.
  0: () =>
    choice("4001", [["颜色", ["薄荷绿", "珊瑚粉", "石墨黑"]]], (colour) => ({
      price: 0,
      point: 300 + 20 * colour,
      originalPrice: 39,
      stock: 30,
    })),
  // The larger size costs 9.9 yuan besides the beans and is compared with 89, not 69. The first
  // colour in the small size is the one unit without stock.
  6: () =>
    choice(
      "4007",
      [
        ["颜色", ["奶白", "浅绿"]],
        ["容量", ["700毫升", "1000毫升"]],
      ],
      (colour, size): Price => ({
        price: size ? 9.9 : 0,
        point: 900,
        originalPrice: 69 + 20 * size,
        stock: size || colour ? 12 : 0,
      }),
    ),
  // Three colours, two sizes and two lengths make twelve units. The longer socks cost 400 beans,
  // not 360. Black in the larger size carries a message in both lengths, although it has stock.
  7: () =>
    choice(
      "4008",
      [
        ["颜色", ["白", "灰", "黑"]],
        ["尺码", ["35-38", "39-42"]],
        ["长度", ["船袜", "中筒"]],
      ],
      (colour, size, length): Price => ({
        price: 0,
        point: 360 + 40 * length,
        originalPrice: 39,
        stock: 8,
        msg: colour === 2 && size ? "该规格已达本月兑换上限" : undefined,
      }),
    ),
  // Both colours cost the same, so the place of the colour isn't asked for.
  9: () =>
    choice("4010", [["颜色", ["雾蓝", "燕麦"]]], () => ({
      price: 39,
      point: 2600,
      originalPrice: 199,
      stock: 6,
    })),
};

/**
 * Places, not ids: these are 4005 and 4020. It works for goods without an entry in choices, as
 * those with one set their own stock.
 */
const soldOut = [4, 19];

/** What the points mall has. */
export const beanSeeds = (): Ware[] =>
  rows.map(([name, subName, point, price, originalPrice], place) => {
    const id = String(4001 + place);
    const stock = soldOut.includes(place) ? 0 : 40;
    // The sales figure is worked out from the place, so it is the same at every start: place 5
    // gives 37 + 3065 % 2900 = 202.
    return {
      id,
      type: "Ordinary",
      name,
      subName,
      brandName: place % 3 ? undefined : "Tarvina",
      pictures: [0, 1, 2].map((picture) => `/up/product/ware-bean${place}-${picture}.png`),
      hasVideo: place === 0,
      description: `<p>${subName}。</p><img src="/up/product/ware-bean${place}-1.png"><p>兑换后三天内发货，全国包邮。</p>`,
      expressType: 1,
      ...(choices[place]?.() ?? single(id, { price, point, originalPrice, stock })),
      sold: 37 + ((place * 613) % 2900),
    };
  });
