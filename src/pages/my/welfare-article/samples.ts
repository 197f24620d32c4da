/** A recipe for a healthy plate; a picture stands between each two paragraphs. */
export const article = {
  time: "2022-01-01 10:30:25",
  headline: "一盘不饿肚子的减脂餐：番茄鸡胸焖饭",
  paragraphs: [
    "鸡胸肉一块切丁，用少许盐、黑胡椒和一勺料酒腌十分钟。番茄两个去皮切块，胡萝卜和香菇切小丁，大米和糙米各半杯洗净。",
    "不粘锅刷一层薄油，鸡丁煎到变色盛出。下番茄炒出汁，再放胡萝卜和香菇，加一勺生抽，不用再放盐。",
    "所有材料倒进电饭锅，水比平时少一指节，按下煮饭键。跳闸后焖十分钟，撒一把焯过的西兰花拌匀。",
    "一人份大约四百二十千卡，有三十克蛋白质。剩下的分装冷藏，第二天中午带去公司，加热三分钟就能吃。",
  ],
  reads: 7851,
  likes: 666,
};

export interface SampleComment {
  id: number;
  name: string;
  isMember: boolean;
  isLiked: boolean;
  likes: number;
  text: string;
  time: string;
  replies: { name: string; to?: string; text: string }[];
}

export const comments = (): SampleComment[] => [
  {
    ...{ id: 1, name: "青柠", isMember: true, isLiked: true, likes: 7532, time: "2小时前" },
    text: "照着做了，家里人都说香，完全不像减脂餐。",
    replies: [
      { name: "阿宁", text: "糙米要提前泡吗？" },
      { name: "青柠", to: "阿宁", text: "泡一个小时口感更好" },
      { name: "阿宁", to: "青柠", text: "谢谢！" },
    ],
  },
  {
    ...{ id: 2, name: "早睡小姐", isMember: false, isLiked: false, likes: 7532, time: "2小时前" },
    text: "鸡胸换成虾仁也好吃。",
    replies: [],
  },
  {
    ...{ id: 3, name: "豆豆妈妈", isMember: false, isLiked: false, likes: 7532, time: "2小时前" },
    text: "收藏了，周末试试。",
    replies: [],
  },
];
