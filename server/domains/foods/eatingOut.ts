/*
 * Serves the articles about eating out, one at a time by id. The handler counts the view on the
 * shared article, then answers with a copy that also carries the likes and whether this reader
 * gave one.
 */
import { $baseUrl } from "@/api/baseUrl";
import type { EatingOutArticle } from "@/types/eatingOut";
import { on } from "../../api";
import { shared } from "../../records";
import { refuse } from "../../refusal";
import { isLikedBy, likeCount } from "../likes";

const picture = (thing: string) => `<p><img src="/up/article/plate_${thing}.png" /></p>`;
/**
 * Splits at the full-width semicolon, so an item cannot contain one itself.
 */
const list = (lines: string) =>
  `<ul>${lines
    .split("；")
    .map((line) => `<li>${line}</li>`)
    .join("")}</ul>`;

/**
 * `isFavour` is left out because it depends on the reader. `favour` is a base number to which the
 * recorded likes are added on reading.
 */
const articles = shared((): Omit<EatingOutArticle, "isFavour">[] => [
  {
    id: "eating-out-1",
    name: "火锅怎么吃不长胖",
    createId: "dietitian-1",
    principle: `<p>火锅的热量大多来自<strong>锅底、蘸料和肥肉</strong>，食材本身并不可怕。</p>${picture("pot-of-food_leafy-green")}<p>先定一个总原则：蔬菜占一半，瘦肉和海鲜占四分之一，主食占四分之一。</p>${list("先喝水，不喝锅里的汤；先涮菜，再涮肉，最后吃主食；吃到七分饱就放下筷子")}<p>同桌的人吃得快，你可以慢一点：每夹一次菜，就把筷子放下来聊两句。</p>`,
    programme: `<h3>锅底</h3><p>首选清汤、菌菇或番茄锅。想吃辣就点鸳鸯锅，从清汤一边捞。</p><h3>食材</h3><table><tr><th>多点</th><th>少点</th><th>不点</th></tr><tr><td>生菜、菠菜、白萝卜、香菇</td><td>土豆、粉丝、年糕</td><td>炸豆皮、油条</td></tr><tr><td>虾、鱼片、瘦牛肉</td><td>羊肉卷、肥牛</td><td>午餐肉、丸子</td></tr></table>${picture("shrimp_fish_mushroom")}<h3>蘸料</h3><p>一勺醋、半勺生抽，加蒜末、葱花和小米辣。</p>`,
    skill: `<p>已经吃多了也没关系：</p>${list("第二天早餐照常吃，少油少盐；多走三十分钟；多喝两杯水，体重三天内会回来")}`,
    views: 1286,
    favour: 97,
  },
  {
    id: "eating-out-2",
    name: "快餐店里的一顿减脂餐：怎么挑主食、配菜和饮料",
    createId: "dietitian-1",
    principle: `<p>看清三件事：是不是炸的、有没有酱、杯子有多大。</p>${picture("hamburger_green-salad")}`,
    programme: list("烤鸡腿堡去掉酱；薯条换成玉米杯；可乐换成无糖茶"),
    skill: "<p>只剩炸鸡时，去掉皮再吃。</p>",
    views: 540,
    favour: 31,
  },
]);

export const handlers = [
  on($baseUrl.showMenuWeiDetail).forAnyone(({ member, data }) => {
    const article = articles().find(({ id }) => id === data.id);
    if (!article) throw refuse("文章不存在");
    // Raised before the copy is made, so the answer includes this view.
    article.views++;
    // The sum goes into the copy alone: 97 stored and 2 likes give 99. Writing it back would count
    // the same likes again on the next request.
    return {
      ...article,
      favour: article.favour + likeCount("MenuWai", article.id),
      isFavour: isLikedBy(member, "MenuWai", article.id),
    };
  }),
];
