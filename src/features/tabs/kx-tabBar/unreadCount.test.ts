import { expect, test } from "vitest";
import { badgeText, countMessage } from "./unreadCount";

test.each([
  [-10000, "", 1, 0],
  [0, "", 1, 0],
  [1, "1", 2, 0],
  [5, "5", 6, 4],
  [99, "99", 100, 98],
  [150, "99", 151, 149],
])(
  "%i unread reads %j; a new message makes it %i, a withdrawn one %i",
  (count, text, more, less) => {
    expect(badgeText(count)).toBe(text);
    expect(countMessage(count, { isWithdrawMsg: false })).toBe(more);
    expect(countMessage(count, { isWithdrawMsg: true })).toBe(less);
  },
);
