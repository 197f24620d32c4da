import { expect, test } from "vitest";
import type { VipType } from "@/types/account";
import {
  lockOf,
  nearestOnRuler,
  numberFields,
  type NumberField,
  type NumberFieldName,
} from "./numberFields";

const field = (name: NumberFieldName): NumberField => {
  const found = numberFields.find((each) => each.name === name);
  if (!found) throw new Error(name);
  return found;
};

test.each([
  [63.5, 64],
  [163.2, 150],
  [12, 20],
  [70, 70],
])("the ruler of %d kg opens at %d", (value, place) => {
  expect(nearestOnRuler(field("weight"), value)).toBe(place);
});

test.each<[VipType, number | null, boolean]>([
  [4, 1, true],
  [3, 0, true],
  [3, 1, false],
  [3, null, false],
  [2, 0, false],
])("status %d with service %s: goals are locked: %s", (userType, serviceType, isLocked) => {
  const lock = (name: NumberFieldName) => lockOf(field(name), userType, { serviceType });
  expect(lock("targetWeight")).toBe(isLocked ? "无法修改目标体重" : undefined);
  expect(lock("originalWeight")).toBe(isLocked ? "无法修改初始体重" : undefined);
  expect(lock("height") ?? lock("weight")).toBeUndefined();
});
