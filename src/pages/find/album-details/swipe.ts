import type { AlbumDirection } from "@/types/personalHomepage";

/** Shorter ways are no swipe, in px. */
const FAR = 60;

/** Where a touch leads that has moved so far: to the left is onwards, "down". */
export function directionOf(moveX: number, moveY: number): AlbumDirection | undefined {
  if (Math.abs(moveX) <= FAR || Math.abs(moveX) <= Math.abs(moveY)) return undefined;
  return moveX < 0 ? "down" : "up";
}
