/** What is photographed of a meal, each with its sample picture. */
export const photoSlots = [
  { tag: "整体", sample: "menu-clock-whole.jpeg" },
  { tag: "主食", sample: "menu-clock-staple.jpeg" },
  { tag: "蛋白质", sample: "menu-clock-meat.jpeg" },
  { tag: "蔬菜", sample: "menu-clock-vegetables.jpeg" },
];
