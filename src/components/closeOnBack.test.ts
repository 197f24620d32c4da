/*
 * Mounts a page that registers two closable things with `closeOnBack` and presses the back key
 * through `overlayTakesBackKey`. Each press reports whether it was taken and what is still open.
 */
import { mount } from "@vue/test-utils";
import { expect, test, vi } from "vitest";
import { defineComponent, nextTick, reactive } from "vue";
import { overlayTakesBackKey } from "@/platform/backKey";
import { closeOnBack } from "./closeOnBack";

/**
 * The page counts as being on top unless a test says otherwise for single calls.
 */
const { isOnTop } = vi.hoisted(() => ({ isOnTop: vi.fn(() => true) }));
vi.mock("@/platform/pages", () => ({ isOnTop, usePage: vi.fn() }));

test("the back key closes one thing at a time, the latest first, and then is the page's", async () => {
  const open = reactive({ question: false, sheet: false });
  const Page = defineComponent({
    setup() {
      closeOnBack(
        () => open.question,
        () => (open.question = false),
      );
      closeOnBack(
        () => open.sheet,
        () => (open.sheet = false),
      );
      return () => null;
    },
  });
  const page = mount(Page);
  const press = async () => {
    const isTaken = overlayTakesBackKey();
    // Watchers run after a tick, so the next press must not come before they have seen the change.
    await nextTick();
    return { isTaken, ...open };
  };
  // The sheet opens a tick before the question, which makes the question the latest although it
  // was registered first.
  open.sheet = true;
  await nextTick();
  open.question = true;
  await nextTick();

  // While the page isn't on top, its open things let the press pass and stay open.
  isOnTop.mockReturnValueOnce(false).mockReturnValueOnce(false);
  expect(await press()).toEqual({ isTaken: false, question: true, sheet: true });
  expect(await press()).toEqual({ isTaken: true, question: false, sheet: true });
  expect(await press()).toEqual({ isTaken: true, question: false, sheet: false });
  expect(await press()).toMatchObject({ isTaken: false });

  // A page that goes away with its sheet still open must not keep the back key.
  open.sheet = true;
  await nextTick();
  page.unmount();
  expect(await press()).toMatchObject({ isTaken: false });
});
