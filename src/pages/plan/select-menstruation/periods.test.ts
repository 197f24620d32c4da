import { expect, test } from "vitest";
import { monthDays } from "@/components/month-grid/monthDays";
import type { MenstruationRecord } from "@/types/menstruation";
import { answer, changesOf, markDays, moveStart, periodsOf, questionOf } from "./periods";

const closed = (id: string, startDateStr: string, endDateStr: string, durationOfDays: number) => ({
  id,
  startDateStr,
  endDateStr,
  durationOfDays,
});
const open = (id: string, startDateStr: string, durationOfDays = 1) =>
  closed(id, startDateStr, "", durationOfDays);

/** The calendar with these periods, in the words of whoever taps on it. */
function calendar(...list: MenstruationRecord[]) {
  const periods = periodsOf(list);
  const cellOf = (day: string) => {
    const cell = markDays(monthDays(day.slice(0, 7)).days, periods).find((one) => one.day === day);
    if (!cell) throw new Error(day);
    return cell;
  };
  return {
    cellOf,
    ask: (day: string) => {
      const { menstruationType, isYes } = questionOf(cellOf(day), periods);
      return [menstruationType, isYes];
    },
    tap: (day: string) => answer(cellOf(day), periods),
    confirm: (period: MenstruationRecord, day: string) => moveStart({ period, day }, periods),
    changes: () => changesOf(periods),
    spans: () =>
      periods.allMenstruationList.map(
        ({ startDateStr, endDateStr, durationOfDays }) =>
          `${startDateStr.slice(5)} ${endDateStr.slice(5) || "open"} ${durationOfDays}`,
      ),
  };
}

test("a new period is begun, extended and ended day by day", () => {
  const { ask, tap, spans, changes, cellOf } = calendar();
  expect(ask("2027-03-10")).toEqual([0, false]);
  tap("2027-03-10");
  expect(ask("2027-03-10")).toEqual([0, true]);
  expect(ask("2027-03-14")).toEqual([2, false]);
  tap("2027-03-14");
  expect(spans()).toEqual(["03-10 open 5"]);
  expect(ask("2027-03-14")).toEqual([1, false]);
  tap("2027-03-14");
  expect(spans()).toEqual(["03-10 03-14 5"]);
  expect(ask("2027-03-14")).toEqual([1, true]);
  expect(tap("2027-03-14")).toBe(2);
  expect(changes()).toEqual([closed("", "2027-03-10", "2027-03-14", 5)]);
  expect(cellOf("2027-03-12")).toMatchObject({ isActive: true, clickCount: 0 });

  tap("2027-03-10");
  expect([spans(), changes()]).toEqual([[], []]);
});

test.each([
  ["2027-03-09", "start", 1, false],
  ["2027-03-05", "start", 1, false],
  ["2027-03-04", null, 0, false],
  ["2027-03-03", null, 0, true],
  ["2027-03-19", "end", 1, true],
  ["2027-03-20", null, 0, true],
  ["2027-02-28", null, 0, true],
  ["2027-04-11", null, 0, true],
] as const)("beside a period from 10 to 14 March, %s", (day, clickType, clickCount, canNew) => {
  const { cellOf } = calendar(closed("1", "2027-03-10", "2027-03-14", 5));
  expect(cellOf(day)).toMatchObject({ clickType, clickCount, canNew, isActive: false });
});

test.each([
  ["1 and 2 March", closed("1", "2027-03-01", "2027-03-02", 2), "2027-03-31", 0],
  ["1 to 3 March", closed("1", "2027-03-01", "2027-03-03", 3), "2027-03-31", 1],
  ["30 and 31 March", closed("1", "2027-03-30", "2027-03-31", 2), "2027-03-01", 0],
  ["28 days before", closed("1", "2027-02-20", "2027-02-24", 5), "2027-03-24", 1],
  ["29 days before", closed("1", "2027-02-20", "2027-02-24", 5), "2027-03-25", 0],
  ["29 days after", closed("1", "2027-04-10", "2027-04-14", 5), "2027-03-12", 0],
])("a period %s counts for a day", (_, period, day, count) => {
  expect(calendar(period).cellOf(day).count).toBe(count);
});

test("the turn of the year is no border", () => {
  const { cellOf, tap, spans } = calendar(closed("1", "2026-12-28", "2026-12-30", 3));
  expect(cellOf("2027-01-04")).toMatchObject({ clickType: "end", id: "1" });
  expect(cellOf("2027-01-05")).toMatchObject({ clickType: null });
  tap("2027-01-02");
  expect(spans()).toEqual(["12-28 01-02 6"]);
  expect(cellOf("2027-01-01").isActive).toBe(true);
});

test("a period lasts 28 days, and no longer", () => {
  const { tap, spans, confirm } = calendar(open("1", "2027-03-02"));
  expect(tap("2027-03-30")).toBe(0);
  expect(tap("2027-03-29")).toBeNull();
  expect(spans()).toEqual(["03-02 open 28"]);
  expect(confirm(open("1", "2027-03-02", 28), "2027-03-01")).toBe(0);
});

test("what would be too frequent is refused", () => {
  const first = closed("1", "2027-03-02", "2027-03-05", 4);
  const second = closed("2", "2027-03-14", "2027-03-17", 4);
  const { tap, changes } = calendar(first, second);
  expect(tap("2027-03-09")).toBe(1); // between the edit zones of both
  expect(tap("2027-03-28")).toBe(1);
  expect(changes()).toEqual([]);
  expect(calendar(second).tap("2027-03-08")).toBe(1);
  expect(calendar(second).tap("2027-03-07")).toBeNull();
});

test("an open period never runs over another one", () => {
  const first = open("1", "2027-03-02");
  const second = closed("2", "2027-03-14", "2027-03-15", 2);
  const { tap, spans, confirm } = calendar(first, second);
  expect(tap("2027-03-25")).toBe(1);
  expect(tap("2027-02-10")).toEqual({ period: first, day: "2027-02-10" });
  expect(confirm(second, "2027-03-01")).toBe(1);
  expect(confirm(first, "2027-02-10")).toBeNull();
  expect(spans()).toEqual(["02-10 open 21", "03-14 03-15 2"]);
});

test("what the server knows is changed and deleted by its id; open periods go along", () => {
  const { tap, changes } = calendar(
    closed("1", "2027-01-10", "2027-01-14", 5),
    open("2", "2027-03-10", 3),
  );
  expect(changes()).toEqual([open("2", "2027-03-10", 3)]);
  tap("2027-03-10");
  tap("2027-01-12");
  expect(changes()).toEqual([closed("2", "", "", 0), closed("1", "2027-01-10", "2027-01-12", 3)]);
});
