/**
 * Makes each level's questions from a small shared bank and judges answers to them. questionsOf
 * takes a run of neighbouring rows, starting further on for each level and wrapping at the end, so
 * levels share questions under different ids. isRight accepts a choice only if it names exactly
 * the right letters.
 */
export interface Question {
  id: string;
  content: string;
  options: string[];
  /** Letters of the right ones. */
  right: string[];
}

type Row = [content: string, right: string, ...options: string[]];

/**
 * Letters in the second column must be in alphabetical order, because isRight sorts only the
 * chosen ones.
 */
const bank: Row[] = [
  ["一餐里，蔬菜大约占餐盘的多少？", "B", "四分之一", "一半", "全部", "不用吃"],
  ["下面哪些是优质蛋白的来源？", "ABD", "鱼肉", "鸡蛋", "白米饭", "豆腐"],
  ["一拳头米饭大约有多少千卡？", "C", "50千卡", "100千卡", "170千卡", "400千卡"],
  ["减脂期每天建议喝多少水？", "B", "500毫升", "1500到2000毫升", "4000毫升", "口渴再喝"],
  ["哪些做法会让升糖更慢？", "AC", "先吃蔬菜", "把水果榨成汁", "主食里加粗粮", "喝白粥"],
  ["一杯全糖奶茶里，糖大约有多少？", "D", "5克", "10克", "25克", "50克以上"],
  ["哪种烹调方法用油最少？", "A", "清蒸", "油煎", "油炸", "干锅"],
  [
    "体重突然涨了一公斤，可能的原因有哪些？",
    "ABC",
    "前一天吃得咸",
    "生理期前",
    "没有排便",
    "长了一公斤脂肪",
  ],
  ["看营养标签时，最先要看什么？", "B", "包装的颜色", "每份是多少克", "明星代言", "生产城市"],
  ["晚餐最好在睡前多久吃完？", "C", "半小时", "一小时", "三小时", "睡前再吃"],
  ["哪些食物里藏着很多糖？", "ABD", "番茄酱", "风味酸奶", "西兰花", "果脯"],
  ["平台期时，哪种做法不合适？", "D", "换一种运动", "检查加餐", "睡足七小时", "一天只吃一顿"],
  ["吃饭细嚼慢咽的好处有哪些？", "AB", "更早感到饱", "对肠胃更好", "吃得更多", "可以多放盐"],
];

const LETTERS = "ABCDEF";
export const letterAt = (place: number) => LETTERS.charAt(place);

/** Three to five questions for a level. */
export const questionsOf = (level: number): Question[] =>
  Array.from({ length: 3 + (level % 3) }, (_, place) => {
    // Level index 2 has five questions starting at row 10, so it takes rows 10, 11, 12, 0 and 1 of
    // the 13.
    const [content = "", right = "", ...options] = bank[(5 * level + place) % bank.length] ?? [];
    return { id: `${level + 1}-${place + 1}`, content, options, right: [...right] };
  });

/**
 * Sorts a copy, leaving the stored answer in its order. B then A matches "AB", but a missing,
 * extra or repeated letter is wrong, and no answer counts as empty.
 */
export const isRight = ({ right }: Question, chosen: string[] = []) =>
  [...chosen].sort().join() === right.join();
