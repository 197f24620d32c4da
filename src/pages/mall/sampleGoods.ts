/** What the sample mall shows, and to whom it would send it. */
export const goods = {
  name: "轻食料理机",
  desc: "一键打出蔬果昔，清洗只要三十秒，小厨房也放得下",
  brand: "轻食实验室",
  point: "980",
  market: "市场价￥34",
};
export const buyer = {
  name: "陈小雨",
  mobile: "139****1234",
  address: "上海市徐汇区漕溪北路88号徐家汇花园3号楼1602室靠近地铁站2号出口...",
};
