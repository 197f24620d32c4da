import { expect, test } from "vitest";
import type { OrderDetail } from "@/types/order";
import { detailButtons } from "./detailButtons";
import { msToPay, timeLeft } from "./timeToPay";

const nothing = "";

/** By status, 1 to 4. */
test.each([
  ["NewVIP", ["pay cancel", "remind", "receive logistics", "rate"]],
  ["RenewVIP", ["pay cancel", nothing, nothing, nothing]],
  ["GuardPeriod", ["pay cancel", nothing, nothing, nothing]],
  ["Course", ["pay cancel", nothing, "receive logistics", "rate"]],
  ["Dream", ["help cancel", "urge", "receive logistics", "rate goal"]],
  ["SupportDream", ["pay cancel goal", nothing, nothing, "rate goal"]],
  ["Exchange", [nothing, "urge", "receive logistics", "rate"]],
  ["Ordinary", ["pay cancel", nothing, nothing, nothing]],
  ["SomethingNew", ["pay cancel", nothing, nothing, nothing]],
])("the detail's buttons of %s", (type, buttons) => {
  const late = [nothing, "refund cancelRefund", nothing, nothing, nothing, nothing];
  const shown = Array.from({ length: 11 }, (_, orderStatus) =>
    detailButtons({ type, orderStatus } as OrderDetail).join(" "),
  );
  expect(shown).toEqual([nothing, ...buttons, ...late]);
});

test.each([
  [{ days: 2, hours: 0, minutes: 0, seconds: 0 }, "48时0分0秒"],
  [{ days: 1, hours: 11, minutes: 30, seconds: 5 }, "35时30分5秒"],
  [{ days: 0, hours: 9, minutes: 30, seconds: 0 }, "09时30分0秒"],
  [{ days: 0, hours: 0, minutes: 1, seconds: 0 }, "00时1分0秒"],
])("%o left reads %s", (left, text) => {
  expect(timeLeft(left)).toBe(text);
});

test("an order can be paid for 48 hours, by the server's clock", () => {
  expect(msToPay("2027-03-01 10:00:00", "2027-03-03 09:59:00")).toBe(60_000);
  expect(msToPay("2027-03-01 10:00:00", "2027-03-04 10:00:00")).toBeLessThan(0);
});
