const signs: [word: RegExp, file: string][] = [
  [/揽收/, "lanshou"],
  [/派件/, "paisong"],
  [/签收|收货/, "yilingqu"],
];

/** The picture of an event of a delivery; that of the newest one stands out. Most have none. */
export function stepIcon(nodeStr: string, place: number): string {
  const sign = signs.find(([word]) => word.test(nodeStr));
  return sign ? `icon-wode-dingdan-wuliuxiangqing-${sign[1]}_${place === 0 ? 1 : 0}.png` : "";
}
