import { expect, test } from "vitest";
import { missingWater } from "./missingWater";

const at = (time: string) => `2027-03-01 ${time}`;
const sent = (ml: number, since: string, until?: string) => ({
  id: 0,
  ml,
  since: at(since),
  until: until && at(until),
});
const record = (drinkingMl: number, time: string) => ({ drinkingMl, createTime: at(time) });

test.each([
  ["nothing is there", [sent(200, "09:00:00")], [], 1],
  ["it has arrived", [sent(200, "09:00:00")], [record(200, "09:00:01")], 0],
  [
    "only an older or another glass is there",
    [sent(200, "09:00:00")],
    [record(200, "08:59:00"), record(300, "09:00:01")],
    1,
  ],
  [
    "two equal ones were lost, one has arrived",
    [sent(200, "09:00:00"), sent(200, "09:01:00")],
    [record(200, "09:01:01")],
    1,
  ],
  [
    "an equal one after it was answered",
    [sent(200, "09:00:00"), sent(200, "09:01:00", "09:01:02")],
    [record(200, "09:01:01")],
    1,
  ],
])("water is missing where %s", (_, glasses, records, count) => {
  expect(missingWater(glasses, records)).toHaveLength(count);
});
