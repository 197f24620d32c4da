import { expect, test } from "vitest";
import { nationalNumber } from "./mobileNumber";

test.each([
  ["138 0013-8000", "86", "13800138000"],
  ["+86 138 0013 8000", "86", "13800138000"],
  ["0086-13800138000", "86", "13800138000"],
  ["+8", "86", "+8"],
  ["+86", "86", ""],
  ["+852 6123 4567", "852", "61234567"],
  ["+1 212 555 0100", "86", "12125550100"],
  ["86 12", "86", "8612"],
])("%s with +%s: %s", (text, callingCode, number) => {
  expect(nationalNumber(text, callingCode)).toBe(number);
});
