/*
 * Drives a `Track` with a fake clock and a frame that records what it is told. Pulls, throws and
 * key steps start glides that advance as the timers run, and the tests compare the place drawn
 * last with the reported moves and rests.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Track } from "./track";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function trackOf({ start = 50, count = 100, restingCell = (cell: number) => cell } = {}) {
  const moves: number[] = [];
  const rests: number[] = [];
  // The constructor draws nothing, so the place is `start` until the first move.
  let place = start;
  const track = new Track(
    {
      count: () => count,
      restingCell,
      draw: (position) => (place = position),
      moved: (cell) => moves.push(cell),
      rested: (cell) => rests.push(cell),
    },
    start,
  );
  return { track, moves, rests, place: () => place };
}

// A throw covers speed times 300 ms: pulled by 1 to 51, a speed of 0.02 adds 6 and ends at 57. A
// pull of exactly half a cell rounds up to the later one.
test.each([
  { what: "a quarter of a cell falls back", pull: 0.25, speed: 0, rest: 50 },
  { what: "half a cell moves on", pull: 0.5, speed: 0, rest: 51 },
  { what: "a throw runs on", pull: 1, speed: 0.02, rest: 57 },
  { what: "a throw past the end stops there", pull: 1, speed: 1, rest: 99 },
  { what: "a pull past the start comes back", pull: -80, speed: 0, rest: 0 },
])("$what", ({ pull, speed, rest }) => {
  const { track, moves, rests, place } = trackOf();
  track.pull(pull);
  track.throw(speed);
  vi.runAllTimers();
  expect(rests).toEqual([rest]);
  expect(moves.at(-1)).toBe(rest);
  expect(place()).toBe(rest);
});

test("slides turn one by one, also where two quick swipes follow each other", () => {
  const { track, rests } = trackOf();
  track.pull(1.2);
  track.turn(0.01);
  vi.advanceTimersByTime(50);
  // Held before it came to rest, the first swipe reports nothing, but its aim of 51 stays. The
  // second is therefore limited to 52, and the small pull back at the end rests on 52 again.
  track.hold();
  track.pull(0.4);
  track.turn(0.01);
  vi.runAllTimers();
  track.pull(-0.1);
  track.turn(0);
  vi.runAllTimers();
  expect(rests).toEqual([52, 52]);
});

test("a finger that stops the track early still gets it settled, without a jump", () => {
  const { track, rests, place } = trackOf();
  track.throw(0.1);
  vi.advanceTimersByTime(100);
  const caughtAt = place();
  track.hold();
  vi.advanceTimersByTime(1000);
  expect(place()).toBe(caughtAt);
  expect(rests).toEqual([]);

  track.throw(0);
  vi.advanceTimersByTime(20);
  expect(Math.abs(place() - caughtAt)).toBeLessThan(0.5);
  vi.runAllTimers();
  expect(rests).toEqual([Math.round(caughtAt)]);
});

test("a thrown track slows down all the way", () => {
  const { track, place } = trackOf({ start: 0 });
  track.throw(0.1);
  // The throw is 30 cells long and lasts 900 ms, so 60 steps of 16 ms cover it to its end.
  const places = Array.from({ length: 60 }, () => {
    vi.advanceTimersByTime(16);
    return place();
  });
  const steps = places.slice(1).map((to, index) => to - (places[index] ?? 0));
  expect(steps[0]).toBeCloseTo(1.6, 0);
  expect(steps).toEqual([...steps].sort((a, b) => b - a));
});

test("rests only where it may, also when that lies past the end", () => {
  // Cell 48 settles at 60. The shift to 90 would settle at 120, which is cut to the last cell, 99.
  const { track, rests } = trackOf({ start: 48, restingCell: (cell) => Math.ceil(cell / 60) * 60 });
  track.throw(0);
  vi.runAllTimers();
  track.shift(30);
  vi.runAllTimers();
  expect(rests).toEqual([60, 99]);
});

test("a key pressed while the track still creeps is answered at once", () => {
  const { track, place } = trackOf();
  track.shift(1);
  vi.advanceTimersByTime(240);
  // The first glide takes 250 ms and still runs here, so the second step counts from its aim, 51,
  // and not from the place drawn.
  track.shift(1);
  vi.advanceTimersByTime(300);
  expect(place()).toBe(52);
});

test("goes where the app wants it without a report", () => {
  const { track, moves, rests, place } = trackOf();
  track.show(3);
  vi.runAllTimers();
  expect(place()).toBe(3);
  expect([...moves, ...rests]).toEqual([]);
});
