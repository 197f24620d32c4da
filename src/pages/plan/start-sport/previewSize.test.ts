import { expect, test } from "vitest";
import { previewSize } from "./previewSize";

const size = (width: number, height: number) => ({ width, height });

test("the size nearest in shape is taken, the first of equals", () => {
  const sizes = [size(1920, 1080), size(2340, 1080), size(1280, 960)];
  expect(previewSize(sizes, 768 / 375)).toEqual(size(2340, 1080));
  expect(previewSize([size(1920, 1080), size(1280, 720)], 2)).toEqual(size(1920, 1080));
  expect(previewSize([size(640, 480)], 2)).toEqual(size(640, 480));
  expect(previewSize([], 2)).toBeUndefined();
});
