/** What the sales page says about the course. */

export interface Tile {
  img: string;
  title: string;
  describe: string;
}

export const experience: Tile[] = [
  { img: "pregnancy.png", title: "孕期", describe: "母乳期" },
  { img: "fat-reduction.png", title: "减脂", describe: "保持身材" },
  { img: "chronic-disease.png", title: "慢病", describe: "饮食控制" },
];

export const contentList: Tile[] = [
  { img: "dietitian-weight.png", title: "体重", describe: "管理课程" },
  { img: "women.png", title: "女性", describe: "营养课程" },
  { img: "children.png", title: "儿童", describe: "营养课程" },
  { img: "diabetes.png", title: "糖尿病饮食", describe: "管理课程" },
  { img: "DHA.png", title: "科学补充", describe: "DHA课程" },
  { img: "more.png", title: "更多课程", describe: "敬请期待" },
];

export const puzzled = [
  "每天到底什么能吃、什么不能吃？",
  "一日三餐怎么搭配才合理？",
  "怎样吃才算营养均衡？",
];

export const attempt: [way: string, drawback: string][] = [
  ["上网查资料", "信息太杂，说法不一，不知道该信谁"],
  ["请教亲戚朋友", "各有各的经验，建议常常互相矛盾"],
  ["找健身教练、营养师或医生", "费用不低，时间也不好约"],
];

export const advance = [
  "二十年营养服务经验，服务过大量用户",
  "课程由营养专家讲解",
  "班主任长期陪伴，随时答疑",
  "课程生动有趣，学完就能用",
];

export const harvest: Tile[] = [
  {
    img: "nutrition-cource.png",
    title: "专项营养学课程",
    describe: "针对不同人群，学习更细的饮食知识",
  },
  {
    img: "harvest-2.png",
    title: "营养专业工具及内容",
    describe: "食物查询、搭配工具，随时可用",
  },
  {
    img: "harvest-3.png",
    title: "Tarvina家庭营养师证书",
    describe: "通过考试可获得本平台的结业证书，不等同于国家注册营养师证书",
  },
];

export const syllabus: [number: string, title: string][] = [
  ["第一课", "养生谣言大盘点"],
  ["第二课", "如何挑选营养好食物"],
  ["第三课", "健康饮食的黄金法则"],
  ["第四课", "吃法的十八般武艺"],
  ["第五课", "如何科学的补充营养"],
  ["第六课", "揭开食物标签的秘密"],
  ["第七课", "吃动平衡保持好身材"],
];

export const honours = [
  "国家注册营养师",
  "省营养师协会会员",
  "10年营养师从业经验",
  "Tarvina年度十佳营养师",
];

export const price: [title: string, notes: string[]][] = [
  [
    "关于奖品：",
    [
      "食物秤为赠品，除质量问题外不退不换。",
      "完成七节课、随堂考试和实践任务后可以领取，需手动领取后寄出，邮费由我们承担。",
      "购买后学习和考试不限时间、不限次数。",
    ],
  ],
  [
    "购买须知：",
    [
      "课程为虚拟内容，售出后不支持退款。",
      "完成课程和测验后开放专项课程、赠品和证书；如有疑问，请联系客服。",
    ],
  ],
];
