import { expect, test } from "vitest";
import type { ChatMediaPage } from "@/types/chat";
import { MediaRing } from "./mediaRing";

const page = (ids: string, hasPre: boolean, hasNext: boolean): ChatMediaPage => ({
  list: [...ids].map((chatLogId) => ({ chatLogId, type: "image", imagePath: chatLogId })),
  hasPre,
  hasNext,
});
/** Such as "[b] c a": three places, the shown one in brackets; "|" where the ring is open. */
function look(ring: MediaRing) {
  const { slots, slot, isCircular } = ring.layout();
  const names = slots.map((item, place) =>
    place === slot ? `[${item?.chatLogId}]` : (item?.chatLogId ?? "-"),
  );
  return names.join(" ") + (isCircular ? "" : " |");
}

test("in the middle the neighbours stand in a ring, at the ends it is open", () => {
  const ring = new MediaRing();
  ring.merge(page("cba", false, true), -1);
  ring.merge(page("cde", true, false), 1);
  expect(look(ring)).toBe("[c] d b");
  ring.turn(1);
  expect(look(ring)).toBe("c [d] e");
  ring.turn(2);
  expect(look(ring)).toBe("c d [e] |");
  ring.turn(1);
  expect(look(ring)).toBe("c [d] e");
  ring.turn(0);
  ring.turn(2);
  ring.turn(1);
  expect(look(ring)).toBe("[a] b c |");
});

test("one picture, and two", () => {
  const ring = new MediaRing();
  ring.merge(page("a", false, false), -1);
  expect(look(ring)).toBe("[a] |");
  const two = new MediaRing();
  two.merge(page("a", false, true), -1);
  two.merge(page("ab", true, false), 1);
  expect(look(two)).toBe("[a] b |");
  two.turn(1);
  expect(look(two)).toBe("a [b] |");
});

test("a page is asked for at the end that is reached, and its first row isn't shown twice", () => {
  const ring = new MediaRing();
  ring.merge(page("cb", true, true), -1);
  ring.merge(page("cd", true, true), 1);
  expect(ring.missing()).toBeUndefined();
  ring.turn(2);
  expect(ring.missing()).toEqual({ chatLogId: "b", direction: -1 });
  expect(look(ring)).toBe("c - [b]");
  ring.merge(page("ba", false, true), -1);
  expect(look(ring)).toBe("c a [b]");
  ring.merge(page("xy", false, true), -1);
  expect(look(ring)).toBe("c a [b]");
});
