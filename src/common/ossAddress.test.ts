import { expect, test } from "vitest";
import { clearOssPathTo, videoStill } from "./ossAddress";

const host = "https://pictures.example/up";

test.each([
  ["", ""],
  [`${host}/a.png`, `${host}/a.png?x-oss-process=image/resize,m_fill,w_100,h_100`],
  [`${host}/a.png?v=2`, `${host}/a.png?v=2&x-oss-process=image/resize,m_fill,w_100,h_100`],
  [
    `${host}/w_7h_9.png?v=w_3&x-oss-process=image/resize,w_50,h_60/quality,q_80&s=h_4`,
    `${host}/w_7h_9.png?v=w_3&x-oss-process=image/resize,w_100,h_100/quality,q_80&s=h_4`,
  ],
])("the picture %s is asked for at 100 by 100", (url, resized) => {
  expect(clearOssPathTo(url, 100, 100)).toBe(resized);
});

test("a video's still keeps the query that the video needs", () => {
  const still = "x-oss-process=video/snapshot,t_0,f_jpg,w_800,m_fast";
  expect(videoStill(`${host}/a.mp4`)).toBe(`${host}/a.mp4?${still}`);
  expect(videoStill(`${host}/a.mp4?key=1`)).toBe(`${host}/a.mp4?key=1&${still}`);
});
