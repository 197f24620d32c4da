import { expect, test } from "vitest";
import type { OrderListItem } from "@/types/order";
import { listButtons } from "./listButtons";

const nothing = "";

/** By status, 0 to 10. */
test.each([
  ["NewVIP", ["remove", "pay", "remind", "receive logistics", "rate", nothing]],
  ["RenewVIP", ["remove", "pay", nothing, nothing, "rate", nothing]],
  ["GuardPeriod", ["remove", "pay", nothing, nothing, nothing, nothing]],
  ["Course", ["remove", "pay", nothing, "receive logistics", "rate", nothing]],
  ["Dream", ["remove", "help", "remind", "receive logistics", "rate goal", nothing]],
  ["SupportDream", ["remove", "pay goal", nothing, nothing, "rate goal", nothing]],
  ["Ordinary", ["remove", "pay", "remind", "receive logistics", "rate", nothing]],
  ["ActingCard", ["remove", "pay", nothing, nothing, nothing, nothing]],
  ["SomethingNew", ["remove", "pay", nothing, nothing, nothing, nothing]],
])("the list's buttons of %s", (type, buttons) => {
  const late = ["refund cancelRefund", "remove", nothing, nothing, nothing];
  const shown = Array.from({ length: 11 }, (_, orderStatus) =>
    listButtons({ type, orderStatus, bigType: "money" } as OrderListItem).join(" "),
  );
  expect(shown).toEqual([...buttons, ...late]);
});

test("goods that were paid in beans aren't rated", () => {
  const order = { type: "Ordinary", bigType: "point", orderStatus: 4 } as OrderListItem;
  expect(listButtons(order)).toEqual([]);
  expect(listButtons({ ...order, type: "Course" })).toEqual(["rate"]);
});
