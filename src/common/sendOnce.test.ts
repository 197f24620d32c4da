import dayjs from "dayjs";
import { createPinia, setActivePinia } from "pinia";
import { beforeEach, expect, test, vi } from "vitest";
import type { ApiResponse } from "@/api";
import { followServerClock, isSince } from "@/api/serverClock";
import { useUserStore } from "@/store";
import { claimUnanswered } from "@/store/unanswered";
import { sendOnce } from "./sendOnce";

const { stack } = vi.hoisted(() => ({ stack: { top: { isClosed: false } } }));
vi.mock("@/platform/pages", async (original) => ({
  ...(await original<object>()),
  topPage: () => stack.top,
}));

type Line = "fine" | "answers late" | "loses the answer" | "loses the request" | "refuses";

/** What the server holds, and what the line does to each request in turn. */
let stored: { amount: string; at: string }[];
let sending: Line[];
let isLookLost: boolean;
let lookRefusal: { code: 500 | 501; data: string } | undefined;

const lost = () => Promise.reject(new Error("No line"));
const createSender = (isPaid = false, isTold = true, replacesEarlier = false) =>
  sendOnce({
    name: "withdrawal",
    isPaid: () => isPaid,
    replacesEarlier,
    async send({ withdrawalAmount }): Promise<ApiResponse<null>> {
      const line = sending.shift() ?? "fine";
      if (line === "refuses") return { code: 501, data: "余额不足" };
      const at = dayjs().format("YYYY-MM-DD HH:mm:ss");
      if (line !== "loses the request") stored.push({ amount: withdrawalAmount, at });
      if (line === "answers late") {
        pass(0.1);
        followServerClock(at);
      }
      return line.startsWith("loses") ? lost() : { code: 200, data: null };
    },
    async find({ withdrawalAmount }, since) {
      if (isLookLost) return lost();
      if (lookRefusal) return lookRefusal;
      const stands = stored.some(
        ({ amount, at }) => amount === withdrawalAmount && isSince(at, since),
      );
      return { code: 200, data: stands ? null : undefined };
    },
    tell: isTold ? ({ withdrawalAmount }) => `${withdrawalAmount}元已提交` : undefined,
  });
const form = (withdrawalAmount: string) => ({ withdrawalAmount, note: "" });
const amounts = () => stored.map(({ amount }) => amount);
const pass = (minutes: number) => vi.advanceTimersByTime(minutes * 60_000);

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2027, 2, 2, 9) });
  followServerClock("2027-03-02 09:00:00");
  vi.setTimerTickMode("nextTimerAsync");
  localStorage.clear();
  setActivePinia(createPinia());
  useUserStore().$patch({ token: "T", userInfo: { id: "7" } });
  stored = [];
  sending = [];
  isLookLost = false;
  lookRefusal = undefined;
});

test("what arrived succeeds though its answer was lost, and what didn't waits for the next tap", async () => {
  const send = createSender();
  await send(form("10"));
  pass(1);
  sending = ["loses the answer"];
  expect(await send(form("10"))).toMatchObject({ code: 200 });
  expect(amounts()).toEqual(["10", "10"]);

  pass(1);
  sending = ["loses the request"];
  expect(await send(form("10"))).toMatchObject({ code: 500 });
  expect(amounts()).toHaveLength(2);
  expect(await send(form("10"))).toMatchObject({ code: 200 });
  expect(amounts()).toHaveLength(3);

  sending = ["refuses"];
  expect(await send(form("99"))).toEqual({ code: 501, data: "余额不足" });
});

test("what stands is never taken for the same thing sent after it", async () => {
  const send = createSender();
  sending = ["answers late", "loses the request", "fine"];
  await send(form("10"));
  expect(await send(form("10"))).toMatchObject({ code: 500 });
  expect(await send(form("10"))).toMatchObject({ code: 200 });
  expect(amounts()).toEqual(["10", "10"]);
});

test("nothing leaves while the line keeps the truth, even after a restart", async () => {
  sending = ["loses the answer"];
  isLookLost = true;
  expect(await createSender()(form("10"))).toMatchObject({ code: 500 });
  expect(await createSender()(form("10"))).toMatchObject({ code: 500 });
  isLookLost = false;
  expect(await createSender()(form("10"))).toMatchObject({ code: 200 });
  expect(amounts()).toEqual(["10"]);
});

test("another wish is held back once, to tell that the earlier one has arrived", async () => {
  const send = createSender();
  sending = ["loses the answer"];
  isLookLost = true;
  await send(form("10"));
  isLookLost = false;
  expect(await send(form("200"))).toEqual({ code: 501, data: "10元已提交" });
  expect(amounts()).toEqual(["10"]);
  await send(form("200"));
  expect(amounts()).toEqual(["10", "200"]);

  // The same one is another wish, too, on another day.
  sending = ["loses the answer"];
  isLookLost = true;
  await send(form("10"));
  isLookLost = false;
  pass(24 * 60);
  expect(await send(form("10"))).toEqual({ code: 501, data: "10元已提交" });
});

test("the page that is opened again while the first request travels shares its answer", async () => {
  const send = createSender();
  const [first, second] = await Promise.all([send(form("10")), send(form("10"))]);
  expect(first).toBe(second);
  expect(amounts()).toEqual(["10"]);
});

test("whoever left before the answer hears of it where another one would leave, if she waits there", async () => {
  const send = createSender();
  const leave = () => {
    stack.top.isClosed = true;
    stack.top = { isClosed: false };
  };
  void send(form("10"));
  leave();
  expect(await send(form("20"))).toEqual({ code: 501, data: "10元已提交" });
  expect(await send(form("20"))).toMatchObject({ code: 200 });
  expect(amounts()).toEqual(["10", "20"]);

  void send(form("30"));
  leave();
  const last = send(form("40"));
  leave();
  expect(await last).toMatchObject({ code: 200 });
  expect(amounts()).toEqual(["10", "20", "30", "40"]);
});

test.each([
  { code: 501, data: "服务已结束" },
  { code: 500, data: "系统繁忙" },
] as const)(
  "a look that is refused with $code keeps nothing else from leaving",
  async (refusal) => {
    const send = createSender();
    sending = ["loses the request"];
    lookRefusal = refusal;
    expect(await send(form("10"))).toMatchObject({ code: 500 });
    expect(await send(form("20"))).toMatchObject({ code: 200 });
    expect(amounts()).toEqual(["20"]);
  },
);

test.each([
  { isPaid: false, now: [500, 200], later: [200, 200] },
  { isPaid: true, now: [500, 500], later: [500, 500] },
])(
  "what can't be looked at holds up the same and another one, if paid ($isPaid)",
  async ({ isPaid, now, later }) => {
    const codes = async (minutes: number) => {
      localStorage.clear();
      const send = createSender(isPaid);
      sending = ["loses the request"];
      lookRefusal = { code: 500, data: "系统繁忙" };
      await send(form("10"));
      pass(minutes);
      return [(await send(form("10"))).code, (await send(form("20"))).code];
    };
    expect(await codes(1)).toEqual(now);
    expect(await codes(20 * 60)).toEqual(later);
  },
);

test.each([
  { replacesEarlier: false, stand: ["10", "20"] },
  { replacesEarlier: true, stand: ["10", "20", "10"] },
])(
  "what has arrived isn't sent again after something else, unless that has replaced it ($replacesEarlier)",
  async ({ replacesEarlier, stand }) => {
    const send = createSender(false, false, replacesEarlier);
    sending = ["loses the answer"];
    isLookLost = true;
    await send(form("10"));
    isLookLost = false;
    await send(form("20"));
    expect(await send(form("10"))).toMatchObject({ code: 200 });
    expect(amounts()).toEqual(stand);
    await send(form("10"));
    expect(amounts()).toEqual([...stand, "10"]);
  },
);

test("what costs something waits for its sender, whoever else holds the phone meanwhile", async () => {
  const user = useUserStore();
  sending = ["loses the answer"];
  isLookLost = true;
  await createSender(true)(form("10"));
  user.$patch({ token: "T2", userInfo: { id: "8" } });
  claimUnanswered("8");
  isLookLost = false;
  await createSender(true)(form("10"));
  user.$patch({ token: "T3", userInfo: { id: "7" } });
  expect(await createSender(true)(form("10"))).toMatchObject({ code: 200 });
  expect(amounts()).toEqual(["10", "10"]);
});

test("nothing leaves in the name of whoever has signed in since", async () => {
  const reply = createSender()(form("10"));
  useUserStore().$patch({ token: "T2", userInfo: { id: "8" } });
  expect(await reply).toMatchObject({ code: 401 });
  expect(amounts()).toEqual([]);
});

test("nothing leaves before it is known whose it is", async () => {
  sending = ["loses the answer"];
  isLookLost = true;
  await createSender()(form("10"));
  vi.spyOn(useUserStore(), "identified").mockResolvedValue({ code: 500, data: undefined });
  expect(await createSender()(form("10"))).toMatchObject({ code: 500 });
  expect(amounts()).toEqual(["10"]);
});
