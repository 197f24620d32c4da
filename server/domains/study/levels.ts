import { shared } from "../../records";
import { questionsOf, type Question } from "./questions";

export interface Level {
  id: string;
  number: string;
  name: string;
  difficulty: number;
  finishPercentage: number;
  questions: Question[];
}

/** Each takes two lessons. */
const topics = `
  为什么会胖 热量是什么 基础代谢怎么算 认识三大营养素 碳水不是敌人 粗粮和细粮 升糖指数怎么看
  蛋白质吃多少 优质蛋白排行 脂肪的好与坏 每天喝多少水 蔬菜的颜色 水果怎么吃 膳食纤维的本领
  新手怎么摆餐盘 一拳一掌一捧 一天吃几个鸡蛋 午餐怎么搭 晚餐什么时候吃 加餐的学问 看懂营养标签 少盐的办法
  藏起来的糖 油怎么用 外卖工作餐怎么点 火锅也能吃 聚餐不慌张 喝酒会怎样 牛奶怎么选 平台期来了
  体重为什么会波动 生理期的体重 情绪和食欲 压力会长肉 睡眠和体重 便秘怎么办 水肿怎么办 走路也有用
  有氧和力量 运动前后吃什么 减肥的核心原理 反弹从哪来 进餐顺序的秘密 买菜清单 厨房小工具 出差怎么吃 把习惯留下来
`
  .trim()
  .split(/\s+/);

export const levels = shared((): Level[] =>
  topics.flatMap((topic, place) =>
    ["上", "下"].map((part, half) => {
      const index = 2 * place + half;
      return {
        id: `level-${index + 1}`,
        number: `第${index + 1}关`,
        name: `${topic}（${part}）`,
        difficulty: Math.min(5, 1 + Math.floor(index / 12) / 2),
        finishPercentage: Math.max(41, 96 - Math.floor(index / 2)),
        questions: questionsOf(index),
      };
    }),
  ),
);

/** The levels with which a service begins. */
export const ROOKIE_LEVELS = 7;
/** How many are open to who isn't a member. */
export const FREE_LEVELS = 2;
/** Of the film that stands for each level's. */
export const FILM_SECONDS = 36;

export const levelName = ({ number, name }: Level) => `${number}：${name}`;
