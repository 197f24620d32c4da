import { beforeEach, expect, test, vi } from "vitest";
import { createCourseAudio } from "./courseAudio";

beforeEach(() => void vi.useFakeTimers());

function open(duration: number) {
  const calls: string[] = [];
  const note = (name: string) => (value?: number) => void calls.push(`${name}${value ?? ""}`);
  const player = {
    ...{ src: "", duration, position: 0, on: () => () => {} },
    ...{ play: note("play"), pause: note("pause"), stop: note("stop") },
    ...{ seek: note("seek"), close: note("close") },
  };
  return { player, calls, audio: createCourseAudio(player, "/a.mp3") };
}

test("the count rests with a pause, follows the slider, and begins anew after the end", () => {
  const { audio, calls } = open(119.6);
  audio.clickAudio();
  vi.advanceTimersByTime(3000);
  audio.clickAudio();
  vi.advanceTimersByTime(5000);
  expect(audio.now_time.value).toBe(3);
  audio.clickAudio();
  audio.sliderChange(50);
  expect([audio.total_time.value, audio.now_time.value]).toEqual([120, 60]);
  vi.advanceTimersByTime(60_000);
  expect([audio.music_play.value, audio.now_time.value]).toEqual([false, 0]);
  expect(calls).toEqual(["play", "pause", "play", "seek60"]);
});

test("without a duration it counts on, and nothing is left after the close", () => {
  const { audio, calls } = open(0);
  audio.clickAudio();
  vi.advanceTimersByTime(200_000);
  expect([audio.now_time.value, audio.percent.value]).toEqual([200, 0]);
  audio.close();
  expect(calls.at(-1)).toBe("close");
  expect(vi.getTimerCount()).toBe(0);
});
