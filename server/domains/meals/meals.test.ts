// @vitest-environment node
import dayjs from "dayjs";
import { afterAll, afterEach, beforeEach, expect, test, vi } from "vitest";
import { $baseUrl } from "@/api/baseUrl";
import type { DietPlan, MealClockIn } from "@/types/mealPlan";
import { ask, server, standIn, tokenOf } from "../../testClient";

/**
 * The helpers below read this when they are called, so a test that assigns another member's token
 * redirects them too.
 */
let token: string;
// The reset is awaited before the token is asked for, so the token belongs to the state in which
// the test starts.
beforeEach(async () => {
  await standIn("reset", {});
  token = await tokenOf(6);
});
// Some tests fake the date or the timers and don't undo it themselves; without this the next test
// would inherit their clock.
afterEach(() => void vi.useRealTimers());
afterAll(() => server.close());

/**
 * Fakes nothing but Date, so real timers keep running and awaited requests can still finish. The
 * days are added to the current date, which may itself be faked already.
 */
const passDays = (days: number) =>
  vi.useFakeTimers({ toFake: ["Date"], now: dayjs().add(days, "day").toDate() });

/**
 * Follows the faked date after passDays; a negative number gives a day in the past.
 */
const dayOf = (ahead: number) => dayjs().add(ahead, "day").format("YYYY-MM-DD");
/**
 * Gives undefined for a day that has no plan, which the tests use to tell a missing day from an
 * empty one.
 */
async function planOf(date: string, as = token) {
  const reply = await ask($baseUrl.mealPlanDetails, { date }, as);
  return (reply.data as DietPlan).menuPlan;
}

/**
 * By default a supper with one photo and no date. The given fields are spread last, so they
 * replace these defaults.
 */
const clockIn = (fields: Partial<MealClockIn>) =>
  ask(
    $baseUrl.menuClockIn,
    { name: "晚餐", clockInDesc: "蒸鱼", clockInPathList: ["/up/a.png"], outEat: false, ...fields },
    token,
  );
const supperOf = async (date: string) => (await planOf(date))?.itemsV2?.[2]?.clockInDesc;

// Columns: the fields that are sent, the expected code, and the day whose supper is then read. A
// refused clock-in must leave that supper's text empty: the fourth row looks at tomorrow, the last
// one at today.
test.each<[Partial<MealClockIn>, number, number]>([
  [{}, 200, 0],
  [{ dateType: 1 }, 200, 0],
  [{ selectDate: dayOf(0), dateType: "0" }, 200, 0],
  [{ selectDate: dayOf(1) }, 501, 1],
  [{ selectDate: "2001-01-01" }, 501, 0],
])("a clock-in with %o is answered %i, for %i days ahead", async (fields, code, ahead) => {
  expect(await clockIn(fields)).toMatchObject({ code });
  expect(await supperOf(dayOf(ahead))).toBe(code === 200 ? "蒸鱼" : "");
});

test("an extra meal finds its day by date or index, also one without a plan", async () => {
  expect(await planOf(dayOf(-6))).toBeUndefined();
  // The index -1 stands unless `when` brings its own, so the first call below is placed by its
  // date and the second by its index.
  const add = (eatMoreContent: string, when: object) =>
    ask($baseUrl.extraMeal, { eatMoreContent, mediaList: [], eatMoreTime: -1, ...when }, token);
  await add("核桃", { eatMoreSpecifyTime: dayOf(-6) });
  await add("苹果", { eatMoreTime: "1" });
  expect((await planOf(dayOf(-6)))?.eatMoreList).toMatchObject([{ eatMoreContent: "核桃" }]);
  expect((await planOf(dayOf(0)))?.eatMoreList).toMatchObject([{ eatMoreContent: "苹果" }]);
  // An extra meal without text is refused even though its index is valid.
  expect(await add("", { eatMoreTime: 1 })).toMatchObject({ code: 501 });
});

// Columns: the member, the score status expected on both the meal and the snack, and how many
// unread messages are added. For member 6 both are scored and 2 messages arrive; for member 5
// neither is scored and none arrives.
test.each([
  [6, 1, 2],
  [5, 0, 0],
])(
  "of member %i, the dietitian judges a meal and a snack: %i",
  async (place, scoreStatus, said) => {
    token = await tokenOf(place);
    const unread = async () =>
      Object(await ask($baseUrl.selectAppFloatingWindow, {}, token)).data.unreadCount;
    // The count need not start at zero, so the test compares the difference.
    const before = await unread();
    // The timers must be faked before the clock-in, because a timeout that was set with the real
    // clock would not react to the advance below.
    vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
    await clockIn({});
    await ask($baseUrl.extraMeal, { eatMoreContent: "苹果", mediaList: [], eatMoreTime: 1 }, token);
    vi.advanceTimersByTime(2000);
    const plan = await planOf(dayOf(0));
    expect(plan?.itemsV2?.[2]).toMatchObject({ clockInStatus: 1, scoreStatus });
    expect(plan?.eatMoreList).toMatchObject([{ scoreStatus }]);
    expect(await unread()).toBe(before + said);
  },
);

test("a meal and what was added to it answer to their owner alone", async () => {
  const plan = await planOf(dayOf(-1));
  const [, lunch] = plan?.itemsV2 ?? [];
  const ids = { menuPlanId: plan?.id ?? "", mealId: lunch?.id ?? "" };
  const descId = lunch?.addDesc?.[0]?.id ?? "";
  const other = await tokenOf(4);
  // The stranger goes first, while the added text still exists, so her 501 can't come from the
  // owner having deleted it already.
  for (const [as, code] of [
    [other, 501],
    [token, 200],
  ] as const) {
    const replies = await Promise.all([
      ask($baseUrl.AdditionalDescription, { ...ids, clockInDesc: "再加一个梨" }, as),
      ask($baseUrl.createMealPlanPoster, { mealPlanId: ids.menuPlanId, itemsV2Id: ids.mealId }, as),
      ask($baseUrl.deleteMealDescription, { ...ids, descId }, as),
    ]);
    expect(replies.map((reply) => reply.code)).toEqual([code, code, code]);
  }
  // Yesterday's lunch began with one added text; one was added and the old one deleted, so 1 + 1 -
  // 1 leaves just the new one.
  const added = (await planOf(dayOf(-1)))?.itemsV2?.[1]?.addDesc;
  expect(added).toMatchObject([{ content: "再加一个梨" }]);
});

test("the days after the server's start hold only what was eaten", async () => {
  const eaten = async (date: string) =>
    (await planOf(date))?.itemsV2?.map((meal) => meal?.clockInStatus);
  expect(await eaten(dayOf(-1))).toEqual([1, 1, 1]);
  passDays(2);
  // Two days on, "yesterday" is the day after the start, which was never filled with a sample's
  // past.
  expect(await eaten(dayOf(-1))).toEqual([0, 0, 0]);
  expect((await planOf(dayOf(-1)))?.eatMoreList).toEqual([]);
  expect(await clockIn({ name: "早餐" })).toMatchObject({ code: 200 });
  expect(await eaten(dayOf(0))).toEqual([1, 0, 0]);
});

test("tomorrow is planned once a day, and the plan tab knows", async () => {
  const read = async () => Object((await ask($baseUrl.getTomorrowPlan, {}, token)).data);
  const { itemList } = await read();
  await ask($baseUrl.tomorrowPlanClockIn, itemList, token);
  const { id } = await read();
  await ask($baseUrl.tomorrowPlanClockIn, itemList, token);
  // The second clock-in on the same day replaces the plan's content and keeps its id; its date is
  // the day of planning, not the day that is planned.
  expect(await read()).toMatchObject({ id, dateStr: dayOf(0) });
  const { data } = await ask($baseUrl.taskProgress, {}, token);
  expect(data).toMatchObject({ tomorrowPlan: { isTodayClockIn: true } });
});
