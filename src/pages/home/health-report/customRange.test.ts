import { expect, test } from "vitest";
import { withDate } from "./customRange";

const [first, second, third] = ["2026-03-01", "2026-03-05", "2026-11-01"] as const;

test.each([
  { from: ["", ""], picked: ["start", first], gives: [first, ""] },
  { from: [first, second], picked: ["start", third], gives: [third, ""] },
  { from: [first, third], picked: ["start", second], gives: [second, third] },
  { from: [first, second], picked: ["start", second], gives: [second, second] },
  { from: ["", ""], picked: ["end", second], gives: [second, ""] },
  { from: [second, third], picked: ["end", first], gives: [first, ""] },
  { from: [first, ""], picked: ["end", first], gives: [first, first] },
] as const)(
  "$picked of $from gives $gives",
  ({ from: [start, end], picked: [which, date], gives }) => {
    expect(Object.values(withDate({ start, end }, which, date))).toEqual(gives);
  },
);
