/*
 * Checks `useClosing` in a bare effect scope, which takes the place of a page.
 */
import { effectScope } from "vue";
import { expect, test, vi } from "vitest";
import { useClosing } from "./closing";

test("what a page has opened ends with it, once, also when it opens too late", () => {
  const page = effectScope();
  const untilClosed = page.run(useClosing);
  const [early, open, late] = [vi.fn(), vi.fn(), vi.fn()];

  const endEarly = untilClosed?.(early);
  endEarly?.();
  untilClosed?.(open);
  expect(open).not.toHaveBeenCalled();

  page.stop();
  untilClosed?.(late); // a camera that was still starting
  // `early` was ended by hand before the scope stopped, so a second call from the scope would show
  // here.
  for (const end of [early, open, late]) expect(end).toHaveBeenCalledOnce();
});
