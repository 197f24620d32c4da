import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { readClockInQuery } from "./clockInQuery";
import { createSlotPhotos } from "./slotPhotos";

const { files, showToast } = vi.hoisted(() => ({
  files: { remove: vi.fn(), exists: vi.fn() },
  showToast: vi.fn(),
}));
vi.mock("@/platform/phone", () => ({ phone: { files } }));
vi.mock("@/common/ults", () => ({ $utils: { showToast } }));

beforeEach(() => {
  vi.useFakeTimers({ now: new Date("2027-03-02 00:10"), toFake: ["Date"] });
  files.remove.mockReset().mockResolvedValue(undefined);
});
afterEach(() => vi.useRealTimers());

test.each([
  [{ clockInType: "2", dayType: "1" }, 2, 1, "2027-03-02"],
  [{ clockInType: "x", dayType: "0" }, 0, 0, "2027-03-01"],
  [{ clockInType: "1" }, 1, 1, "2027-03-02"],
  [{ clockInType: "0", dayType: "0", selectDate: "2027-02-23" }, 0, 0, "2027-02-23"],
])("%o is meal %i of day type %i, on %s", (query, kind, dayType, date) => {
  expect(readClockInQuery(query)).toEqual({ kind, dayType, date });
});

test("photos fill the slots in turn, and the last one again and again", async () => {
  const { photos, selected, filled, ...slots } = createSlotPhotos();
  await slots.fill(0, ["a"]);
  await slots.fill(1, []);
  expect(selected.value).toBe(1);
  await slots.clear(0);
  selected.value = 2;
  await slots.fill(2, ["c", "d", "too many"]);
  await slots.fill(2, ["c2"]);
  await slots.fill(3, ["d2"]);
  await slots.fill(3, ["d3"]);
  expect(selected.value).toBe(3);
  expect(filled.value).toEqual(["c2", "d3"]);
  expect(files.remove.mock.calls.flat()).toEqual(["a", "c", "d", "d2"]);

  files.remove.mockRejectedValueOnce(new Error());
  await slots.clear(2);
  expect(photos.value[2]).toBe("c2");
  expect(showToast).toHaveBeenCalledWith("本地发生错误:清空本地缓存图片失败");

  files.exists.mockImplementation(async (path: string) => path !== "c2");
  expect(await slots.dropLost()).toBe(true);
  expect(photos.value).toEqual(["", "", "", "d3"]);
  expect(await slots.dropLost()).toBe(false);

  await slots.removeAll();
  await slots.fill(3, ["taken while the page was left"]);
  expect(files.remove).toHaveBeenLastCalledWith("taken while the page was left");
});
