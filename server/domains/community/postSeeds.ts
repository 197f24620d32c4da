/*
 * Makes the posts with which the community starts: a long run by place number, then five from one
 * earlier day. Author, text, numbers and pictures follow from the place through remainders, so
 * repeated calls differ in nothing but the times, which count back from now. `post` gives each its
 * basic form and the entry of `kinds` for that place overrides some fields. The reminders call
 * `seedPosts` again and rely on getting the same ids.
 */
import dayjs from "dayjs";
import type { MaterialItem } from "@/types/dynamic";
import { writers } from "./people";
import type { Post } from "./posts";

/**
 * Place 299 lies about 62 days back and the holiday 64 days. A larger number would soon pass the
 * holiday and break the newest-first order. The holiday's posts take the ids from `post-300` on.
 */
const COUNT = 300;

/** "Title|text"; "#" stands for a number that differs from post to post. */
const diaries = `
  第#天，裤子松了|早上穿上去年的牛仔裤，居然能塞进一只手。体重没怎么动，围度在悄悄变小，原来真的不用只盯着秤。
  |今天走了一万两千步，晚饭是半碗杂粮饭、一条清蒸鱼和一大盘西兰花，饱饱的。
  平台期怎么过的|体重停了#天，我把早餐换成了鸡蛋和燕麦，晚上提前一小时睡觉。昨天终于又往下走了，教练说身体只是在适应。
  |加班到九点，同事点了炸鸡。我吃了两块，喝了一大杯水，没有责怪自己。明天继续。
  周末家庭日|带孩子爬山，背包里装的是苹果、玉米和水煮蛋。下山的时候孩子说：妈妈你今天走得比我快！
  |把三餐拍下来以后才发现，我以前一天只吃了一种蔬菜。现在每顿都凑三种颜色。
  给自己的一封信|第一次上称的时候我不敢看数字。现在我每天早上都站上去，像和自己打个招呼。数字会上下跳，我不再跟着它跳了。
  |外面下雨，在客厅跟着视频动了#分钟，出了一身汗，舒服！
  聚餐也能好好吃|先喝汤，再吃菜，最后吃一点主食。火锅选清汤，蘸料只放醋和蒜。回来没有涨称，还和朋友聊得很开心。
  |第一次试着把奶茶换成无糖的茶，前三天很难，第#天已经觉得刚刚好。
  |体检报告出来了，甘油三酯回到正常范围，医生问我怎么做到的。
  慢一点也没关系|这周只轻了二两，可是我每天都吃了早餐，喝够了水，睡满七小时。把能做的做好，剩下的交给时间。
`
  .trim()
  .split("\n")
  .map((line) => line.trim().split("|"));

/** What a post of each kind brings along; they take turns. */
const kinds: ((place: number) => Partial<Post>)[] = [
  (place) => ({ mediaList: pictures(place, 5) }),
  () => ({}),
  (place) => ({ mediaList: pictures(place, 1), isEssence: true }),
  (place) => ({ mediaList: [medium(0, `/up/dynamic/walk-${place}.mp4`)] }),
  (place) => ({ mediaList: pictures(place, 3), rewards: rewards(place) }),
  mixed,
  (place) => ({ mediaList: pictures(place, 2) }),
  (place) => ({ publicStatus: place % 3 === 0 ? 1 : 0 }),
  (place) => ({ mediaList: pictures(place, 9) }),
  (place) => ({ mediaList: pictures(place, 1) }),
];

/**
 * `kinds` above mentions this and `pictures` before they are set, which works because its
 * functions run later, when the seeds are made.
 */
const medium = (materialType: MaterialItem["materialType"], materialUrl: string) => ({
  materialType,
  materialUrl,
});

/**
 * Every third picture is a view: place 0 starts with a view, followed by two meals.
 */
const pictures = (place: number, count: number) =>
  Array.from({ length: count }, (_, shot) =>
    medium(1, `/up/dynamic/${(place + shot) % 3 ? "meal" : "view"}-${place}-${shot}.png`),
  );

/**
 * Called for places ending in 4, which always gives 30 points; places such as 4, 24 and 44 also
 * get the entry that takes 5 away.
 */
const rewards = (place: number) => [
  { realPoint: 10 + (place % 5) * 5, notes: "成长日记被评为优质内容" },
  ...(place % 20 === 4 ? [{ realPoint: -5, notes: "重复内容，扣回奖励" }] : []),
];

/**
 * Replaces the diary's title and text. The text sits in entries of type 2 between the pictures, so
 * `content` is empty and the order of the list matters.
 */
function mixed(place: number): Partial<Post> {
  const [first, second] = pictures(place, 2);
  return {
    editType: 1,
    content: "",
    title: "一周三餐记录",
    cover: place % 2 ? `/up/dynamic/banner-meal-${place}.png` : "",
    mediaList: [
      medium(2, "周一到周三：早餐固定是一个鸡蛋、一杯牛奶和半根玉米，中午吃食堂，先打两份蔬菜。"),
      ...(first ? [first] : []),
      medium(2, "周四开始自己带饭。前一晚把菜洗好切好，早上十分钟就能下锅。"),
      ...(second ? [second] : []),
    ],
  };
}

/** When the post at this place of the feed was published. */
export const publishedAt = (place: number) => dayjs().subtract(2 + place * 5 + (place % 3), "hour");

function author(place: number): string {
  // Places 2, 14 and 26 go to "d1" and place 38 to "d2".
  if (place % 12 === 2) return place % 48 === 38 ? "d2" : "d1";
  if (place % 40 === 8) return "official";
  // There are 19 writers and steps of five, so 19 places in a row would name each of them once.
  // Place 0 gives "1004" and place 4, with 20 % 19 = 1, gives "1006".
  return writers[(place * 5) % writers.length] ?? "1004";
}

/** A day on which somebody took many pictures, before all others. */
const holiday = (): Post[] =>
  [20, 18, 13, 12, 8].map((hour, number) => ({
    ...post(COUNT + number),
    authorId: "1004",
    content: "和家人去山里住了两天，每一顿都拍下来了。",
    mediaList: pictures(COUNT + number, hour === 8 ? 2 : 9),
    at: dayjs().subtract(64, "day").startOf("day").add(hour, "hour"),
  }));

/** The newest first. */
export const seedPosts = (): Post[] => [
  ...Array.from({ length: COUNT }, (_, place) => ({
    ...post(place),
    ...kinds[place % kinds.length]?.(place),
  })),
  ...holiday(),
];

function post(place: number): Post {
  // A line that starts with "|" has an empty title. `replace` with a string changes the first "#"
  // of each part: place 12 takes the first diary again, now with 24.
  const [title = "", content = ""] = (diaries[place % diaries.length] ?? []).map((text) =>
    text.replace("#", String(12 + (place % 70))),
  );
  return {
    id: `post-${place}`,
    authorId: author(place),
    title,
    content,
    cover: "",
    editType: 0,
    mediaList: [],
    publicStatus: 0,
    isEssence: false,
    at: publishedAt(place),
    reads: 36 + ((place * 53) % 900),
    likes: (place * 7) % 96,
    rewards: [],
  };
}
