import { banner, titledBanner } from "../shapes";
import type { Pictures } from "../words";

const strip = (thing: string, title: string, line: string) => () =>
  titledBanner(thing, title, line, 160);

export const pictures: Pictures = [
  [/^my-newvip-banner/, strip("crown", "开通减脂服务", "营养教练一对一，陪你90天")],
  [/^my-renewvip-banner/, strip("wrapped-gift", "续费享老学员礼遇", "继续轻盈，不走回头路")],
  [/^my-service-banner/, strip("seedling", "服务进行中", "查看我的会员权益")],
  [/^my-vip-remind/, () => banner("crown", 612, 420)],
];
