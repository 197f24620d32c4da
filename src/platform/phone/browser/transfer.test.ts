/*
 * Drives a transfer with fake timers and a fake XMLHttpRequest, to check that the time limit
 * counts from the last progress and not from the start.
 */
import { expect, test, vi } from "vitest";
import { transfer } from "./transfer";

/** A line that the test moves by hand. */
class Line {
  static last: Line;
  upload: { onprogress?: () => void } = {};
  status = 200;
  response = new Blob(["done"]);
  onload?: () => void;
  onabort?: () => void;
  onloadend?: () => void;
  constructor() {
    Line.last = this;
  }
  open() {}
  setRequestHeader() {}
  send() {}
  /**
   * Like a real request, tells of the abort first and of the end after it.
   */
  abort() {
    this.onabort?.();
    this.onloadend?.();
  }
}

test("a slow transfer goes on while it moves, and ends when it stands still for a minute", async () => {
  vi.useFakeTimers();
  vi.stubGlobal("XMLHttpRequest", Line);
  const start = () => transfer({ method: "POST", url: "/upload", body: new FormData() });

  const slow = start();
  // Five waits of 59 seconds make 295 in all, far beyond the limit, yet no single one reaches it.
  for (let minute = 0; minute < 5; minute += 1) {
    vi.advanceTimersByTime(59_000);
    Line.last.upload.onprogress?.();
  }
  Line.last.onload?.();
  Line.last.onloadend?.();
  expect((await slow).statusCode).toBe(200);

  const stuck = start();
  vi.advanceTimersByTime(60_000);
  await expect(stuck).rejects.toThrow("请求超时");
});
