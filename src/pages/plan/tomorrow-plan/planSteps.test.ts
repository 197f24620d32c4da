import { expect, test } from "vitest";
import { isComplete, planItems, readSteps } from "./planSteps";

const item = (code: "breakfast" | "lunch" | "supper", predictDiningTime: string) => ({
  code,
  whereEat: null,
  dingWay: null,
  isKnow: null,
  desc: "",
  predictDiningTime,
});

test("what was planned before goes out again, and what is unsure says nothing of the food", () => {
  const steps = readSteps([
    { ...item("breakfast", "07:15"), whereEat: 0, dingWay: 0, isKnow: true },
    { ...item("lunch", "12:00"), whereEat: 1, dingWay: 1, isKnow: false, desc: "火锅" },
    item("supper", "18:30"),
  ]);
  expect(steps.map(isComplete)).toEqual([true, true, false]);
  const [breakfast, lunch] = planItems(steps);
  expect(breakfast).toEqual({
    code: "breakfast",
    whereEat: 0,
    dingWay: 0,
    isKnow: true,
    desc: "蔬菜:\n蛋白质:\n主食:",
    predictDiningTime: "07:15",
  });
  expect(lunch).toMatchObject({ isKnow: false, desc: "", predictDiningTime: "12:00" });
});
