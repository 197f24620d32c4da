import { expect, test } from "vitest";
import type { YesterdayRecord } from "@/types/lifeRecord";
import { yesterdayRows } from "./yesterday-rows";

test("what is missing or nothing has a face", () => {
  const nothing = { sleepDate: "23:10", wakeDate: "06:50", sportTime: 0, sportDesc: "" };
  const rows = yesterdayRows({ ...nothing, diffWeight: 0, defecateCount: 0 } as YesterdayRecord);
  expect(rows.map(([, value]) => value)).toEqual([
    ...["--天", "--", "--", "--", "--", "--", "睡得香", "--次", "23:10~06:50", "--", 0, "无"],
  ]);
});
