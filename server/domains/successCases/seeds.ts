/*
 * Turns a table of short tuples into full success stories. The place of a tuple in the table
 * decides its ids, picture paths, date and counts, so inserting a row renumbers those after it.
 * The story text and the weight loss are worked out from the same row.
 */
import dayjs from "dayjs";
import type { Story } from "./cases";

type Seed = [
  name: string,
  height: number,
  weights: [before: number, after: number],
  fatRates: [before: number, after: number],
  dietitian: string,
  headline: string,
  days?: number,
];

const seeds: Seed[] = [
  ["小鹿不吃糖", 162, [71.5, 57.4], [35.2, 26.1], "d1", "戒掉奶茶，换回自己的腰", 112],
  ["阿宁", 158, [66, 54.5], [33.8, 25.4], "d1", "不饿肚子，我也瘦了二十三斤", 90],
  ["跑步的鱼", 165, [78.2, 61.9], [37.9, 27.2], "d2", "从走两千步到跑五公里", 147],
  ["早睡小姐", 160, [63.5, 55.2], [31.6, 26.3], "d1", "先睡好，再说瘦", 63],
  ["豆豆妈妈", 163, [74.8, 60], [36.7, 27.9], "d3", "产后一年，终于能抱着他上五楼", 168],
  ["一颗番茄", 168, [69.9, 60.4], [32.5, 26.6], "d1", "食堂也能吃出好身材", 84],
  ["安静的木木", 157, [61.2, 57.85], [31.9, 30.1], "d2", "慢一点也没关系"],
  ["青柠", 166, [82.6, 64.3], [39.4, 28.3], "d1", "体检单上的箭头，一个一个不见了", 196],
  ["晴天有云", 161, [68.4, 56.6], [34.4, 26], "d2", "平台期停了三周，我没有放弃", 105],
  ["七月半糖", 159, [65.7, 55.9], [33.5, 26.2], "d3", "火锅照吃，只是换了吃法", 91],
  ["山茶", 164, [73.1, 59.8], [35.9, 26.8], "d1", "五十岁，重新开始爬山", 126],
  ["会飞的橘子", 170, [85, 68.2], [39.1, 28.8], "d3", "一年四季，从 XXL 到 M", 175],
  ["慢慢来", 156, [60.8, 52.3], [32.2, 25.9], "d4", "没有照片的减脂日记", 98],
];

/**
 * A row without days passes undefined, which takes the default 0; that is falsy, so the text says
 * 这段时间 instead of a number of days.
 */
const story = (name: string, days = 0, loss: number, picture: string) => `
<p>我是${name}。刚开始的时候，爬两层楼就喘，衣柜里一半的衣服都穿不上。朋友推荐我来试试，我想：反正也不会更糟了。</p>
<h3>第一周：只做一件事</h3>
<p>营养教练没有让我节食，只让我<strong>把三餐拍下来</strong>。看着照片，我才发现自己一天只吃了一种蔬菜。</p>
<p><img src="${picture}"></p>
<h3>后来：一点一点换</h3>
<ul><li>白米饭换成一半杂粮饭</li><li>下午的蛋糕换成酸奶和一把坚果</li><li>睡前的手机换成一本书</li></ul>
<p>${days ? `${days}天` : "这段时间"}里，我一共减了<strong>${loss}公斤</strong>。最开心的不是数字，是现在每天早上醒来都有力气。</p>`;

/** The last has no photos, the one before only the first. */
const photo = (when: "before" | "after", place: number) =>
  place === seeds.length - 1 || (when === "after" && place === seeds.length - 2)
    ? ""
    : `/up/case/figure-${when}-${place}.png`;

/**
 * Stories get older and less read as the place grows: the first is 3 days old with 1860 reads and
 * 214 likes, the thirteenth 75 days old with 696 and 58. The tuple's headline ends up as name, its
 * name as userNickName.
 */
export const seedCases = (): Story[] =>
  seeds.map(([userNickName, height, weights, fatRates, dietitianId, name, totalDays], place) => {
    // Rounding to two places drops the stray digits that binary subtraction can leave, and Number
    // drops trailing zeros: 61.2 - 57.85 gives 3.35, 66 - 54.5 gives 11.5.
    const diffTotalWeight = Number((weights[0] - weights[1]).toFixed(2));
    return {
      id: `case-${place + 1}`,
      dietitianId,
      userId: `case-member-${place + 1}`,
      userNickName,
      userImagePath: `/up/duvize/Image/head-woman-case-${place}.png`,
      height,
      originalPicture: photo("before", place),
      endPicture: photo("after", place),
      weights,
      fatRates,
      diffTotalWeight,
      totalDays,
      name,
      desc: story(userNickName, totalDays, diffTotalWeight, `/up/case/meal-story-${place}.png`),
      at: dayjs().subtract(3 + 6 * place, "day"),
      reads: 1860 - 97 * place,
      likes: 214 - 13 * place,
    };
  });
