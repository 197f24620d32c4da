import { $utils } from "@/common/ults";
import { navigate } from "@/platform/pages";

interface Benefit {
  icon: string;
  title: string;
  note?: string;
  button: string;
  act?: () => unknown;
}

export const benefitsWith = (share: () => void): Benefit[] => [
  { icon: "plus-light", title: "PLUS会员标识获得n次曝光", button: "看曝光" },
  {
    icon: "plus-money",
    title: "已获得200元现金奖励",
    note: "推荐家人/朋友减脂获得现金奖励",
    button: "去推荐",
    act: () => navigate("/pages/my/invite/invite"),
  },
  { icon: "plus-coin", title: "比平时多获得100金币", note: "PLUS会员双倍金币", button: "赚金币" },
  {
    icon: "plus-medal",
    title: "获得“家庭营养师”认证证书",
    note: "认证时间：2021-07-10",
    button: "分享",
    act: share,
  },
  {
    icon: "plus--book",
    title: "获得继续学习7门营养师中级课",
    note: "完成“家庭营养师”可解锁",
    button: "去学习",
  },
  {
    icon: "plus-circle",
    title: "获得创建1个发现圈子权限并成为圈主",
    button: "去创建",
    act: () => navigate("/pages/my/create/create"),
  },
  {
    icon: "plus-coupon",
    title: "自己续费VIP额外9.5折",
    note: "还有3天过期",
    button: "去续费",
  },
  {
    icon: "plus-protect",
    title: "Tarvina专用体脂称终生保修",
    button: "联系客服",
    act: () => $utils.uniConsultNow(),
  },
];
