import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { paced, SocketClient } from "./gpWebSocket";

vi.mock("@/platform/phone", () => ({
  phone: { network: { openSocket: (url: string) => new WebSocket(url) } },
}));

class FakeSocket {
  static readonly OPEN = 1;
  static all: FakeSocket[] = [];
  readyState = 0;
  send = vi.fn();
  onopen?: () => void;
  onclose?: () => void;
  onmessage?: (event: { data: string }) => void;
  constructor(readonly url: string) {
    FakeSocket.all.push(this);
  }
  open() {
    this.readyState = 1;
    this.onopen?.();
  }
  close() {
    this.readyState = 3;
  }
  drop() {
    this.readyState = 3;
    this.onclose?.();
  }
}

let token: string;
const receive = vi.fn();
const client = () => new SocketClient({ base: "ws://host/", token: () => token, receive });
const latest = () => {
  const socket = FakeSocket.all.at(-1);
  if (!socket) throw new Error("No connection was asked for");
  return socket;
};

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal("WebSocket", FakeSocket);
  FakeSocket.all = [];
  receive.mockReset();
  token = "T1";
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test("an open line beats every 5 seconds and ends with the sign-in", () => {
  const line = client();
  line.initWebSocket();
  latest().open();
  vi.advanceTimersByTime(4999);
  expect(latest().send).not.toHaveBeenCalled();
  vi.advanceTimersByTime(5001);
  expect(latest().send.mock.calls).toEqual([["心跳"], ["心跳"]]);

  token = "";
  line.nclose(true);
  latest().drop();
  vi.advanceTimersByTime(60000);
  expect(latest().send).toHaveBeenCalledTimes(2);
  expect(FakeSocket.all).toHaveLength(1);
  expect(vi.getTimerCount()).toBe(0);
});

test("signed out, nothing connects; after a sign-in the new token does", () => {
  token = "";
  const line = client();
  line.initWebSocket();
  line.checkConnect();
  expect(FakeSocket.all).toHaveLength(0);
  expect(vi.getTimerCount()).toBe(0);

  token = "T#2";
  line.initWebSocket();
  expect(latest().url).toBe("ws://host/T%232/DUVIZE");
});

test("an opening without an answer is tried again, a line that drops later isn't", () => {
  client().initWebSocket();
  vi.advanceTimersByTime(5000 + 20000);
  expect(FakeSocket.all).toHaveLength(2);

  latest().open();
  latest().drop();
  vi.advanceTimersByTime(60000);
  expect(FakeSocket.all).toHaveLength(2);
});

test("a replaced connection has no say any more", () => {
  const line = client();
  line.initWebSocket();
  const replaced = latest();
  line.initWebSocket();
  replaced.onopen?.();
  replaced.onmessage?.({ data: '{"id":"1"}' });
  expect(receive).not.toHaveBeenCalled();
  vi.advanceTimersByTime(5000);
  expect(latest().readyState).toBe(3); // its own opening check still ran
});

test("only records come through, with texts for ids", () => {
  client().initWebSocket();
  for (const data of ['{"isHeartbeat":true}', "<html>", "null", '{"id":1}']) {
    latest().onmessage?.({ data });
  }
  expect(receive.mock.calls).toEqual([[{ id: "1" }]]);
});

test("messages that arrive together are handed on 50 ms apart", () => {
  const handOn = paced(receive);
  handOn(1);
  handOn(2);
  handOn(3);
  const seen = [50, 50, 50].map((step) => {
    vi.advanceTimersByTime(step);
    return receive.mock.lastCall?.[0];
  });
  expect(seen).toEqual([1, 2, 3]);
});
