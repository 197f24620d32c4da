import { expect, test } from "vitest";
import { emptyForm, problemOf, rulerOf } from "./bmiForm";

const filled = { sex: 0, height: 160, weight: 60, age: "30", note: "" } as const;

test.each([
  ["请选择性别", { sex: null, age: "" }],
  ["请填写身高", { height: null, weight: null }],
  ["请填写体重", { weight: null, age: "" }],
  ["请填写年龄", { age: "" }],
  ["适用范围", { age: "0" }],
  ["适用范围", { age: "6" }],
  [undefined, { age: "7" }],
  [undefined, { age: "65" }],
  ["适用范围", { age: "66" }],
])("the first problem is %s with %o", (text, fields) => {
  const problem = problemOf({ ...filled, ...fields });
  if (text) expect(problem?.text).toContain(text);
  else expect(problem).toBeUndefined();
});

test("rulers start at a common figure of the sex, then at what was chosen", () => {
  const startsOf = (fields: object, unknownSex: 0 | 1) => {
    const form = { ...emptyForm(), ...fields };
    return [
      rulerOf("height", form, unknownSex).defaultNum,
      rulerOf("weight", form, unknownSex).defaultNum,
    ];
  };
  expect(startsOf({}, 1)).toEqual([165, 65]);
  expect(startsOf({}, 0)).toEqual([155, 55]);
  expect(startsOf({ sex: 0 }, 1)).toEqual([155, 55]);
  expect(startsOf({ sex: 1, height: 180, weight: 80 }, 0)).toEqual([180, 80]);
});
