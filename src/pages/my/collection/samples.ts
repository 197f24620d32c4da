export const tabs = ["优秀范例", "减脂餐", "动态", "食物"];

type Kind = "plain" | "withAuthor" | "food";
const four = (kind: Kind): Kind[] => [kind, kind, kind, kind];

/** What stands under each tab. */
export const collected = [
  four("plain"),
  four("plain"),
  [...four("withAuthor"), ...four("plain")],
  four("food"),
];
