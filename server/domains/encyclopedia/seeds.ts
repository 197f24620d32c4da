/*
 * Builds the starting articles from titles grouped by tag. The groups are flattened into one list,
 * and a title's place in that list decides its id, pictures, counts and flags.
 */
import type { EncyclopediaArticle } from "@/types/encyclopedia";

/** Articles of the domain "food", by tag. */
const titles: Record<string, string[]> = {
  早餐: [
    "早餐吃什么，决定你下午饿不饿",
    "鸡蛋一天能吃几个？",
    "燕麦片怎么选：看懂配料表的三行字，少花一半的冤枉钱",
    "豆浆和牛奶，减脂期喝哪个",
    "五分钟就能做好的七份早餐",
    "不吃早餐真的会瘦吗",
    "包子油条也能吃：搭配的学问",
    "早上没胃口？先从半份开始",
    "一杯黑咖啡能帮你多少",
    "全麦面包的真假",
  ],
  外食: ["点外卖的五条原则", "火锅店里的聪明吃法", "出差一周不长胖的清单"],
};

/**
 * `place` just picks the picture; apart from that and the title, the body is the same for each
 * article.
 */
const text = (title: string, place: number) => `
<p>很多人问过营养教练同一个问题：<strong>${title}</strong></p>
<p>答案没有那么复杂。先看自己这一餐里，主食、蛋白质和蔬菜是不是都有；再看吃完三个小时，是不是还能专心做事。</p>
<p><img src="/up/article/meal-${place}-0.png"></p>
<h3>可以马上做的三件事</h3>
<ol><li>主食一拳头，换一半成粗粮</li><li>每餐一掌心的肉、蛋或豆制品</li><li>先吃菜，再吃肉，最后吃饭</li></ol>
<table><tr><th>食物</th><th>一份</th><th>热量</th></tr><tr><td>水煮蛋</td><td>1个</td><td>72千卡</td></tr><tr><td>无糖豆浆</td><td>250毫升</td><td>78千卡</td></tr><tr><td>全麦面包</td><td>1片</td><td>85千卡</td></tr></table>
<p>不用一次全部做到。挑一件最容易的，坚持一周，再加下一件。</p>`;

/** The tag is that of the list in which it stands. */
export type Article = EncyclopediaArticle & { domain: string; tag: string };

/**
 * The place runs on across tags, so inserting a title shifts the ids and figures of those after
 * it. Place 0 has 386 favours and 5120 views, place 12 has 110 and 1508. `rewardCount` stays above
 * zero up to place 14. Place 3 has no `tagItem` but keeps its `tag`, so filtering by tag still
 * finds it.
 */
export const seedArticles = (): Article[] =>
  Object.entries(titles)
    .flatMap(([tag, ofTag]) => ofTag.map((title) => ({ tag, title })))
    .map(({ tag, title }, place) => ({
      id: `article-${place + 1}`,
      domain: "food",
      title,
      content: text(title, place),
      imagePath: `/up/article/meal-${place}-1.png`,
      favour: 386 - 23 * place,
      views: 5120 - 301 * place,
      isEssence: place % 3 === 0,
      rewardCount: place === 1 ? 0 : 57 - 4 * place,
      tagItem:
        place === 3
          ? []
          : [tag, ...(place % 2 ? ["营养教练推荐"] : [])].map((name) => ({ id: name, name })),
      tag,
    }));
