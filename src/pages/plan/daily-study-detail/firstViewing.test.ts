import { expect, test } from "vitest";
import { createFirstViewing } from "./firstViewing";

test("a first viewing may go back, and two seconds ahead", () => {
  const viewing = createFirstViewing();
  for (let second = 0; second <= 10; second++) expect(viewing.follow(second + 0.4)).toBe(true);
  expect(viewing.follow(12.9)).toBe(true);
  expect(viewing.follow(60)).toBe(false);
  expect(viewing.lastTime).toBe(12);
  expect(viewing.follow(3)).toBe(true);
  expect(viewing.follow(6)).toBe(false);
});

test("it is done at the film's end, and never by a refused jump there", () => {
  const viewing = createFirstViewing();
  viewing.follow(35.9);
  expect([viewing.isDone(36), viewing.hasWatched(36)]).toEqual([false, false]);
  for (let second = 0; second <= 32; second++) viewing.follow(second);
  expect([viewing.isDone(36), viewing.hasWatched(36)]).toEqual([false, true]);
  for (let second = 33; second <= 36; second++) viewing.follow(second);
  expect(viewing.isDone(36)).toBe(true);
});
