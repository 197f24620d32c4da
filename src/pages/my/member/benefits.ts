export interface Benefit {
  icon: string;
  text: string;
  button: string;
  url: string;
  isSwitchTab?: boolean;
}

export const benefits: Benefit[] = [
  {
    icon: "vip-course.png",
    text: "获得价值1999元94节营养小课堂课程",
    button: "去学习",
    url: "/pages/plan/daily-study/daily-study",
  },
  {
    icon: "vip-coupon.png",
    text: "高额续费优惠券、分享券",
    button: "去使用",
    url: "/pages/my/coupon/coupon",
  },
  {
    icon: "vip-clock.png",
    text: "终身使用APP上称/记录生活功能",
    button: "去上称",
    url: "/pages/home/weight-clock/weight-clock",
  },
  {
    icon: "vip-guide.png",
    text: "营养教练一对一指导，制定专属减脂方案",
    button: "去看看",
    url: "/pages/plan/diet-plan/diet-plan",
  },
  {
    icon: "vip-plan.png",
    text: "60~90天专属餐单定制",
    button: "去看看",
    url: "/pages/plan/diet-plan/diet-plan",
  },
  {
    icon: "vip-coach.png",
    text: "营养教练全程陪伴、鼓励、指导",
    button: "去看看",
    url: "/pages/chat/index/index",
    isSwitchTab: true,
  },
  {
    icon: "vip-water.png",
    text: "每天喝水计划和AI提醒喝水",
    button: "去看看",
    url: "/pages/plan/drink-plan/drink-plan",
  },
  {
    icon: "vip-example.png",
    text: "百个优秀范例餐让你学着吃",
    button: "去看看",
    url: "/pages/plan/example/example",
  },
];
