/*
 * Calls the listeners by hand, in the order a browser would, and moves the timer on without
 * waiting.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { longPress } from "./longPress";

const act = vi.fn();
const press = longPress(act);
const at = (clientX: number, fields = {}) =>
  new MouseEvent("pointer", { clientX, ...fields }) as PointerEvent;
/**
 * A MouseEvent has no `isPrimary`, and without it the press would be ignored.
 */
const down = () => press.pointerdown(Object.assign(at(10), { isPrimary: true }));
const click = () => {
  const event = at(10);
  const stop = vi.spyOn(event, "stopPropagation");
  press.clickCapture(event);
  // True when the click may go on to the element.
  return stop.mock.calls.length === 0;
};

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  act.mockClear();
  vi.useRealTimers();
});

test("a finger that rests acts once, and its lifting is no tap", () => {
  down();
  // 5 px away is still within the 10 px of trembling.
  press.pointermove(at(15));
  vi.advanceTimersByTime(1000);
  press.contextmenu(at(10));
  press.pointerup();
  expect(act).toHaveBeenCalledOnce();
  expect(click()).toBe(false);
  // The first click used up the mark of the long press, so the next one is an ordinary tap.
  expect(click()).toBe(true);
});

test("a tap and a scrolling finger do nothing, the mouse's right key acts at once", () => {
  down();
  press.pointerup();
  down();
  // 20 px is too far and cancels the press before its time is up.
  press.pointermove(at(30));
  vi.advanceTimersByTime(1000);
  expect(act).not.toHaveBeenCalled();
  press.contextmenu(at(10));
  expect(act).toHaveBeenCalledOnce();
});
