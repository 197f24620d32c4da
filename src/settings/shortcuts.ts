const shortcut = (id: string, title: string, path: string, icon: string) => ({
  id,
  title,
  shortLabel: "",
  path,
  icon: `/static/icon/${icon}-icon.png`,
});

/** What a long press on the app's icon offers. The build, too, reads them from here. */
export const shortcuts = [
  shortcut("coach", "找营养教练", "/pages/chat/index/index", "chat"),
  shortcut("weightClock", "上称打卡", "/pages/home/weight-clock/weight-clock", "weight"),
  shortcut("menuClock", "三餐打卡", "/pages/plan/diet-plan/diet-plan", "meal"),
  shortcut("drinkClock", "喝水打卡", "/pages/plan/drink-plan/drink-plan", "drink"),
];
