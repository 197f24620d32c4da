/**
 * Holds the entries of the personal page as plain data: shortcuts, one more that joins them under
 * a condition, and the tools. Each entry pairs a label with a picture and the page it leads to,
 * and the arrays give the order. No entry here sets needVip, so a reader of that field must take
 * undefined as open to everybody.
 */
export interface MenuEntry {
  name: string;
  /** A file of the app's picture folder. */
  icon: string;
  page: string;
  /** For members only. */
  needVip?: boolean;
}

/** The shortcuts. */
export const menu: MenuEntry[] = [
  { name: "我的订单", icon: "my-order.png", page: "/pages/my/orders/orders" },
  { name: "优惠券", icon: "my-coupon-icon.png", page: "/pages/my/coupon/coupon" },
  { name: "营养豆", icon: "my-bean-icon.png", page: "/pages/my/coin/coin" },
  {
    name: "爱吃的菜",
    icon: "love-food.png",
    page: "/pages/plan/favorite-food-total/favorite-food-total",
  },
  {
    name: "生活记录",
    icon: "my-life-record.png",
    page: "/pages/my/life-record/life-record",
  },
  { name: "我的主页", icon: "my-course.png", page: "/pages/find/home-page/home-page" },
];

/** Joins the shortcuts while the points mall is open. */
export const pointsMall: MenuEntry = {
  name: "营养豆商城",
  icon: "my-collect.png",
  page: "/pages/home/bean-market/bean-market",
};

/**
 * Must stay above the list, which reads it while the module loads; a const declared further down
 * would throw there. The export lets other code name the same page without repeating its path.
 */
export const feedbackList = "/pages/my/feedback-list/feedback-list";

/** The tools, which are for everybody. */
export const list: MenuEntry[] = [
  { name: "问卷调查", icon: "questionnaire.png", page: "/pages/my/questionnaire/questionnaire" },
  {
    name: "BMI计算器",
    icon: "my-bmi-calculator.png",
    page: "/pages/my/bmi-calculate/bmi-calculate",
  },
  { name: "建议反馈", icon: "my-roast.png", page: feedbackList },
  { name: "设置提醒", icon: "set-remind.png", page: "/pages/my/set-reminder/set-reminder" },
  { name: "设置反馈", icon: "feedback.png", page: "/pages/my/set-feedback/set-feedback" },
  {
    name: "商务咨询",
    icon: "business-consulting.png",
    page: "/pages/my/consulting-service/consulting-service",
  },
  { name: "关于我们", icon: "about-us.png", page: "/pages/my/about/about" },
];
