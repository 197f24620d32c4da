import { createPinia, setActivePinia } from "pinia";
import { beforeEach, expect, test, vi } from "vitest";
import { storage } from "@/settings/storage";
import { $utils } from "@/common/ults";
import { lookForLine } from "@/platform/line";
import { ownStorage, useSystemStore, useUserStore } from "@/store";
import { useWaterBatch, waterArrival } from "./waterBatch";

const { $http, showToast, noteLateArrival, hooks } = vi.hoisted(() => ({
  $http: vi.fn(),
  showToast: vi.fn(),
  noteLateArrival: vi.fn(),
  hooks: { show: () => {}, hide: () => {} },
}));
vi.mock("@/api", () => ({
  $http,
  $baseUrl: { drink: "drink", getTodayDrinkRecord: "records" },
  answered: (request: unknown) => request,
  isLost: ({ code, data }: { code: number; data?: unknown }) => code === 500 && data === undefined,
  messageOf: String,
  quietly: (ask: () => unknown) => ask(),
  serverTime: (inMs = 0) => new Date(Date.now() + inMs).toISOString(),
  unprompted: (endpoint: unknown) => endpoint,
  useSignInKeeper: vi.fn(),
}));
vi.mock("@/platform/serverCheck", () => ({ isServerThere: async () => true }));
vi.mock("@/common/ults", async () => ({
  $utils: { showToast, ...(await vi.importActual<object>("@/common/ults/formats")) },
}));
vi.mock("@/platform/phone", () => ({ phone: { system: { info: () => ({ platform: "ios" }) } } }));
vi.mock("@/platform/pages", () => ({
  noteLateArrival,
  onShow: (hook: () => void) => (hooks.show = hook),
  onHide: (hook: () => void) => (hooks.hide = hook),
  onUnload: vi.fn(),
}));

/** What the server was sent since the last question. */
function sent() {
  const calls = $http.mock.calls.filter(([endpoint]) => endpoint === "drink");
  const amounts = calls.map(([, { drinkAmount }]) => drinkAmount);
  $http.mockClear();
  return amounts;
}
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);
const refuse = (code = 500) => $http.mockResolvedValueOnce({ code, data: "忙" });
const signIn = (id: string) => useUserStore().$patch({ token: id, userInfo: { id } });

let water: ReturnType<typeof useWaterBatch>;

beforeEach(() => {
  vi.useFakeTimers();
  vi.setSystemTime(new Date("2027-03-02T09:00Z"));
  vi.resetAllMocks();
  localStorage.clear();
  storage.write("token", "T1");
  setActivePinia(createPinia());
  $http.mockResolvedValue({ code: 200, data: null });
  signIn("7");
  water = useWaterBatch("喝水打卡发生错误:");
});

test("a run of taps is sent once, after its last tap or when the page is left", async () => {
  for (let tap = 0; tap < 3; tap++) {
    water.addWater(100);
    await pass(2000);
  }
  expect(sent()).toEqual([]);
  await pass(3000);
  expect(sent()).toEqual([300]);

  water.addWater(100);
  hooks.hide();
  expect(sent()).toEqual([100]);
  await pass(9000);
  hooks.hide();
  expect(sent()).toEqual([]);
});

test("what failed goes with the next batch, without what is on its way", async () => {
  refuse();
  water.addWater(200);
  await pass(5000);
  expect(showToast).toHaveBeenCalledExactlyOnceWith("喝水打卡发生错误:忙");
  expect(sent()).toEqual([200]);

  let arrive = () => {};
  $http.mockReturnValueOnce(new Promise((resolve) => (arrive = () => resolve({ code: 200 }))));
  water.addWater(100);
  await pass(5000);
  water.addWater(100);
  await pass(5000);
  arrive();
  await pass(9000);
  expect(sent()).toEqual([300, 100]);
});

test("what failed is tried again at the next show and when the line is back, on its own day", async () => {
  const fail = async () => {
    refuse();
    water.addWater(100);
    await pass(5000);
    sent();
  };
  await fail();
  hooks.show();
  await pass(5000);
  expect(sent()).toEqual([100]);

  // What the server won't have goes along until then, and no longer.
  refuse(501);
  water.addWater(5000);
  await pass(5000);
  refuse(501);
  water.addWater(100);
  await pass(5000);
  water.addWater(200);
  hooks.show();
  await pass(5000);
  expect(sent()).toEqual([5000, 5100, 200]);

  await fail();
  const system = useSystemStore();
  for (const isConnected of [false, true]) {
    system.setNetWorkStatus({ isConnected, networkType: "" });
    await pass(5000);
  }
  expect(sent()).toEqual([100]);

  await fail();
  vi.setSystemTime(new Date("2027-03-03T07:00Z"));
  hooks.show();
  water.addWater(200);
  await pass(5000);
  expect(sent()).toEqual([200]);
});

test("nobody else's water is sent, also while the new user isn't known yet", async () => {
  refuse();
  water.addWater(100);
  await pass(5000);
  sent();
  useUserStore().$patch({ token: "8", userInfo: null });
  hooks.show();
  water.addWater(300);
  await pass(5000);
  expect(sent()).toEqual([300]);
  signIn("8");
  await pass(5000);
  expect(sent()).toEqual([]);
});

test("the server's total lacks what waits, and what left after it was asked for", async () => {
  const before = water.followTotal();
  water.addWater(100);
  expect(await before()).toBe(100);
  await pass(5000);
  expect(await before()).toBe(100);
  expect(await water.followTotal()()).toBe(0);

  let arrive = () => {};
  $http.mockReturnValueOnce(
    new Promise((resolve) => (arrive = () => resolve({ code: 500, data: "忙" }))),
  );
  water.addWater(300);
  hooks.hide();
  const onTheWay = water.followTotal();
  expect(await onTheWay()).toBe(0);
  arrive();
  await pass(0);
  expect(await onTheWay()).toBe(300);
});

test("a page that opens as the water leaves can wait until the server has it", async () => {
  let arrive = () => {};
  $http.mockReturnValueOnce(new Promise((resolve) => (arrive = () => resolve({ code: 200 }))));
  water.addWater(100);
  hooks.hide();
  const goOn = vi.fn();
  void waterArrival().then(goOn);
  await pass(3000);
  expect(goOn).not.toHaveBeenCalled();
  arrive();
  await pass(0);
  expect(goOn).toHaveBeenCalled();
  expect(noteLateArrival).toHaveBeenCalledOnce();
});

test("water whose answer was lost goes out again only if it hasn't arrived", async () => {
  const records =
    (...drunk: number[]) =>
    () => ({
      code: 200,
      data: drunk.map((drinkingMl) => ({ drinkingMl, createTime: new Date().toISOString() })),
    });
  const lost = () => ({ code: 500, data: undefined });
  const drink = async (look: () => object) => {
    $http.mockImplementationOnce(lost).mockImplementationOnce(look);
    water.addWater(200);
    await pass(5000);
  };
  await drink(records(200));
  expect(await water.followTotal()()).toBe(0);
  await pass(5000);
  expect(sent()).toEqual([200]);
  expect(showToast).not.toHaveBeenCalled();

  await drink(records());
  expect(showToast).toHaveBeenCalledOnce();
  expect(await water.followTotal()()).toBe(200);
  await pass(5000);
  expect(sent()).toEqual([200, 200]);

  await drink(lost);
  expect(await water.followTotal()()).toBe(200);
  expect(sent()).toEqual([200]);
  $http.mockImplementationOnce(records());
  lookForLine("");
  await pass(7000);
  expect(sent()).toEqual([200]);
});

const booked = { code: 200 };
const lost = { code: 500, data: undefined };
test.each([
  ["is answered at once", () => booked],
  ["is answered later", () => new Promise((answer) => setTimeout(answer, 3000, booked))],
  ["is found without its answer", () => lost],
])("a glass that %s isn't taken for an equal one, lost right after it", async (_, answer) => {
  const stands = { drinkingMl: 200, createTime: new Date().toISOString() };
  const answers = [answer, () => lost];
  $http.mockImplementation(async (endpoint) =>
    endpoint === "records" ? { code: 200, data: [stands] } : (answers.shift()?.() ?? booked),
  );
  for (let glass = 0; glass < 2; glass++) {
    water.addWater(200);
    hooks.hide();
    await pass(1);
  }
  await pass(9000);
  expect(sent()).toEqual([200, 200, 200]);
});

test("a glass that arrives during a look isn't taken for the one that is looked for", async () => {
  const records: object[] = [];
  const answers = [lost, booked, booked];
  $http.mockImplementation(async (endpoint) => {
    if (endpoint === "drink") return answers.shift();
    await new Promise((resolve) => setTimeout(resolve, 3000));
    return { code: 200, data: [...records] };
  });
  water.addWater(200);
  hooks.hide();
  await pass(1000);
  records.push({ drinkingMl: 200, createTime: new Date().toISOString() });
  water.addWater(200);
  hooks.hide();
  await pass(12_000);
  expect(sent()).toEqual([200, 200, 200]);
});

test("water of another tab, or of the app before it was closed, has time to arrive", async () => {
  const id = Date.now() - 5000;
  const glass = { id, ml: 200, since: new Date(id).toISOString() };
  const day = $utils.serverDay();
  ownStorage.write("drinkUploadAmount", { day, amount: 0, refused: 0, sent: [glass] });
  $http.mockResolvedValueOnce({ code: 200, data: [] });
  hooks.show();
  await pass(5000);
  expect(await water.followTotal()()).toBe(200);

  const records = [{ drinkingMl: 200, createTime: new Date(id + 20_000).toISOString() }];
  $http.mockResolvedValueOnce({ code: 200, data: records });
  await pass(70_000);
  expect(await water.followTotal()()).toBe(0);
  expect(sent()).toEqual([]);
});

test("water that another tab sends again during a look isn't sent here, too", async () => {
  const id = Date.now() - 70_000;
  const glass = { id, ml: 200, since: new Date(id).toISOString() };
  const day = $utils.serverDay();
  ownStorage.write("drinkUploadAmount", { day, amount: 0, refused: 0, sent: [glass] });
  $http.mockReturnValueOnce(
    new Promise((resolve) => setTimeout(resolve, 4000, { code: 200, data: [] })),
  );
  hooks.show();
  await pass(1000);
  ownStorage.write("drinkUploadAmount", { day, amount: 0, refused: 0, sent: [] });
  await pass(80_000);
  expect(sent()).toEqual([]);
});

test("water that is drunk just before midnight leaves on the same day", async () => {
  vi.setSystemTime("2027-03-02T23:59:57Z");
  water.addWater(100);
  await pass(0);
  expect(sent()).toEqual([100]);
});

test("water that got lost around midnight isn't drunk once more on the next day", async () => {
  vi.setSystemTime("2027-03-02T23:59:57Z");
  $http.mockImplementation(async (endpoint) => {
    if (endpoint === "records") return { code: 200, data: [] };
    await new Promise((resolve) => setTimeout(resolve, 5000));
    return lost;
  });
  water.addWater(100);
  await pass(20_000);
  expect(sent()).toEqual([100]);
  expect(await water.followTotal()()).toBe(0);
});
