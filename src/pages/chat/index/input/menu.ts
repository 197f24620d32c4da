export interface MenuItem {
  key: string;
  name: string;
  /** A file of the app's picture folder. */
  icon: string;
  isVIPOnly: boolean;
  /** The page that it opens. */
  url?: string;
}

const item = (key: string, name: string, url?: string): MenuItem => ({
  key,
  name,
  icon: `quick-icon-${key}.png`,
  isVIPOnly: url !== undefined,
  url,
});

const menuList = [
  item("album", "相册"),
  item("camera", "拍照"),
  item("video", "视频"),
  item("meal", "餐单打卡", "/pages/plan/diet-plan/diet-plan"),
  item("weight", "上称打卡", "/pages/home/weight-clock/weight-clock"),
  item("drink", "喝水打卡", "/pages/plan/drink-plan/drink-plan"),
  item("yesterday", "昨日总结", "/pages/plan/yesterday-summary/yesterday-summary"),
  item("tomorrow", "明日计划", "/pages/plan/tomorrow-plan/tomorrow-plan"),
];
const menuList1 = [item("girth", "体围打卡", "/pages/plan/five-circumference/five-circumference")];

/** The pages of the menu beside the emoji. Some entries are for members. */
export const menuPages = (isMember: boolean): MenuItem[][] =>
  [menuList, menuList1]
    .map((page) => page.filter(({ isVIPOnly }) => isMember || !isVIPOnly))
    .filter((page) => page.length > 0);
