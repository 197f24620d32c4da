import { createPinia, setActivePinia } from "pinia";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { wait } from "@/common/wait";
import { modals } from "@/platform/overlays/modal";
import { hideLoading, showLoading, showToast, slot } from "@/platform/overlays/slot";
import { PhoneFailure, usePhone, type HttpService, type Phone } from "@/platform/phone";
import { browserPhone } from "@/platform/phone/browser";
import { standInBluetooth } from "@/platform/phone/standIn/bluetooth";
import { standInLocation, standInPermissions } from "@/platform/phone/standIn/permissions";
import { scaleFrame, weighing } from "@/platform/phone/standIn/scale";
import { openSettings, type Settings } from "@/platform/phone/standIn/settings";
import { useUserStore } from "@/store";
import { storage } from "@/settings/storage";
import { createWeighIn } from "./weighIn";

const request = vi.fn<HttpService["request"]>();
const reply = (code: number, data: unknown) => ({ statusCode: 200, data: { code, data } });
const answer = (code: number, data: unknown) => request.mockResolvedValue(reply(code, data));
const sent = () => request.mock.calls.map(([{ data }]) => data);

const onRecorded = vi.fn();
const headset = { name: "耳机", frames: ["4c0010055b1c2a9f31"] };
const scale = weighing({ kind: "TESC", weight: 65 });
const SETTLED_MS = 300 * scale.frames.length;
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

/** A phone with a headset near by, as it stands after `change`. */
function holdPhone(change: Partial<Settings> = {}) {
  const settings = openSettings("android");
  settings.set({ devices: [headset], answers: { scale: "none" }, ...change });
  const browser = browserPhone("1.0.0");
  const phone: Phone = {
    ...browser,
    system: { info: () => ({ ...browser.system.info(), platform: settings.current.platform }) },
    permissions: standInPermissions(settings, browser.permissions),
    location: standInLocation(settings),
    bluetooth: standInBluetooth(settings),
    http: { ...browser.http, request },
  };
  usePhone(phone);
  return { phone, settings, weighIn: createWeighIn(onRecorded) };
}

let begin = Date.now();
beforeEach(() => {
  vi.useFakeTimers({ now: (begin += 60_000) });
  vi.resetAllMocks();
  sessionStorage.clear();
  storage.write("token", "T1");
  setActivePinia(createPinia());
  useUserStore().$patch({ userInfo: { id: "1" } });
  showLoading(); // ends a toast
  hideLoading();
  answer(200, null);
});
afterEach(() => void vi.useRealTimers());

const askForPermission = "为确保体脂称正常连接，请先授权开启手机的定位服务";
test.each<[string, Partial<Settings>]>([
  ["请先打开手机定位", { isLocationOn: false, permissions: { "*": -1 } }],
  [askForPermission, { permissions: { "*": 0 } }],
  [askForPermission, { platform: "ios", permissions: { location: -1 }, isBluetoothOn: false }],
  ["请先打开手机蓝牙", { isBluetoothOn: false }],
])("%s: %j", async (contentText, change) => {
  const { weighIn } = holdPhone(change);
  await weighIn.open();
  expect(weighIn).toMatchObject({ popShow: true, searching: false, prompt: { contentText } });
  expect(slot.value).toBeUndefined();
});

test("the first settled weight is sent, once, and ends the scan", async () => {
  const { weighIn } = holdPhone({
    devices: [headset, scale, weighing({ kind: "WK", weight: 80.25 })],
  });
  await weighIn.open();
  expect(weighIn.searching).toBe(true);
  expect(slot.value?.title).toBe("正在读取数据中...");
  await pass(SETTLED_MS - 1);
  expect(sent()).toEqual([]);
  await pass(60_000);
  expect(sent()).toEqual([{ bodyWeight: 65, resistance: 500, tippedType: 1 }]);
  expect(weighIn).toMatchObject({ searching: false, hasFailed: false, recorded: 1 });
  expect(onRecorded).toHaveBeenCalledOnce();
});

test.each([
  [null, 500],
  [{ point: 5, allPoint: 5, userPoint: 265 }, 1000],
])("a typed weight that is answered with %j leads on under a toast of %i ms", async (data, ms) => {
  const { weighIn } = holdPhone();
  answer(200, data);
  await Promise.all([weighIn.upload(65.5, 0), weighIn.upload(66, 0)]);
  expect(sent()).toEqual([{ bodyWeight: 65.5, resistance: 500, tippedType: 0 }]);
  expect(onRecorded).toHaveBeenCalledOnce();
  await pass(ms - 1);
  expect(slot.value?.title).toBe("打卡成功");
  await pass(1);
  expect(slot.value).toBeUndefined();
});

test("a refused weight can be taken again, and isn't called unread later", async () => {
  const { weighIn, settings } = holdPhone({ devices: [scale] });
  answer(501, "体重数据异常，请重新上称");
  await weighIn.open();
  await pass(SETTLED_MS);
  expect(slot.value?.title).toBe("体重数据异常，请重新上称");
  await pass(30_000);
  expect(weighIn.hasFailed).toBe(false);

  settings.set({ devices: [headset] });
  await weighIn.open();
  expect(weighIn.searching).toBe(true);
  request.mockRejectedValueOnce(new PhoneFailure("timeout"));
  await weighIn.upload(65, 0);
  expect(slot.value?.title).toBe("请求出错,稍后重试");
  expect(weighIn.searching).toBe(false);
  answer(200, null);
  request.mockResolvedValueOnce(reply(200, { list: [] })); // no such weight stands
  await weighIn.upload(65, 0);
  expect(onRecorded).toHaveBeenCalledOnce();
});

test("the sign of a scan covers no weight that is being typed, and outlives a toast", async () => {
  const { weighIn } = holdPhone();
  const opening = weighIn.open();
  weighIn.isTyping = true;
  await opening;
  expect(slot.value).toBeUndefined();
  weighIn.isTyping = false;
  void showToast({ title: "保存成功" });
  await pass(1500);
  expect(slot.value?.title).toBe("正在读取数据中...");
});

test("a keypad that closes while the scan is about to begin leaves its sign", async () => {
  const { phone, weighIn } = holdPhone();
  vi.spyOn(phone.bluetooth, "startDiscovery").mockImplementation(() => wait(2000));
  const opening = weighIn.open();
  await pass(1000);
  weighIn.isTyping = true;
  weighIn.isTyping = false;
  await pass(1000);
  await opening;
  expect(weighIn.searching).toBe(true);
  expect(slot.value?.title).toBe("正在读取数据中...");
});

test("the wait for a scale begins with the first device, and anew with each start", async () => {
  const { weighIn, settings } = holdPhone({ devices: [] });
  await weighIn.open();
  await pass(60_000);
  expect(weighIn).toMatchObject({ searching: true, hasFailed: false });

  settings.set({
    devices: [headset, { name: "", frames: [scaleFrame({ kind: "WK", weight: 1 }, false)] }],
  });
  await weighIn.open();
  await pass(20_000);
  await weighIn.open();
  await pass(30_000);
  expect(weighIn.hasFailed).toBe(false);
  await pass(300);
  expect(weighIn).toMatchObject({ searching: false, hasFailed: true });
  expect(slot.value).toBeUndefined();
});

const slowly =
  <Input extends unknown[], Result>(act: (...input: Input) => Promise<Result>) =>
  async (...input: Input) => {
    await wait(1000);
    return act(...input);
  };
test.each<[string, (phone: Phone) => unknown]>([
  ["the checks", ({ permissions: it }) => (it.request = slowly(it.request))],
  ["the opening", ({ bluetooth: it }) => (it.openAdapter = slowly(it.openAdapter))],
  ["the search for a position", ({ location: it }) => (it.position = slowly(it.position))],
  ["the start of the scan", ({ bluetooth: it }) => (it.startDiscovery = slowly(it.startDiscovery))],
  ["the scan", () => {}],
])("a page that is left during %s leaves nothing running", async (_, slowDown) => {
  const { weighIn, phone } = holdPhone({ devices: [scale] });
  slowDown(phone);
  const opening = weighIn.open();
  await pass(500);
  weighIn.stop();
  await pass(SETTLED_MS);
  await opening;
  expect(vi.getTimerCount()).toBe(0);
  expect(sent()).toEqual([]);
  expect(weighIn.searching).toBe(false);
  expect(slot.value).toBeUndefined();
});

test("a scale that refuses the connection frees the button, and others are still read", async () => {
  const stranger = { name: "AiLink_7", frames: [""] };
  const answers = { scale: "none", connection: "fail" } as const;
  const { weighIn } = holdPhone({ devices: [stranger, scale], answers });
  await weighIn.open();
  await pass(300);
  expect(weighIn.searching).toBe(false);
  expect(slot.value?.title).toBe("连接失败，请重新连接");
  await pass(SETTLED_MS);
  expect(sent()).toHaveLength(1);
});

test("Bluetooth that goes off ends the search; an adapter that won't open offers help", async () => {
  const { weighIn, settings, phone } = holdPhone();
  await weighIn.open();
  settings.set({ isBluetoothOn: false });
  expect(weighIn.searching).toBe(false);
  expect(slot.value).toBeUndefined();

  const refuse = vi.fn().mockResolvedValueOnce(undefined).mockRejectedValueOnce(new Error());
  phone.bluetooth.openAdapter = refuse;
  const opening = weighIn.open();
  await pass(0);
  expect(modals[0]?.content).toBe("打开蓝牙才可以继续，是否观看打开蓝牙教学视频？");
  expect(slot.value).toBeUndefined();
  modals[0]?.answer(false);
  await opening;
  expect(weighIn.searching).toBe(false);
});
