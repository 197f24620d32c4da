import { readonly, ref, type Ref } from "vue";
import { phone, useClosing } from "../phone";
import { onHide, onShow, usePage } from "./hooks";

/** What is lower is only the part of a keyboard that the phone tells of. */
const LOWEST = 200;
const USUAL = 357;

export const roomFor = (keyboard: number) => (keyboard > 0 && keyboard < LOWEST ? USUAL : keyboard);

/**
 * The room in px that stays free under a field for the keyboard: 0 without one on the screen. The
 * page itself then no longer gives way to it.
 */
export function useKeyboardRoom(): Readonly<Ref<number>> {
  usePage().view.window.softinputMode = "adjustPan";
  const room = ref(0);
  const untilClosed = useClosing();
  let stop = () => {};

  function follow() {
    stop();
    room.value = roomFor(phone.keyboard.height());
    stop = untilClosed(phone.keyboard.onHeightChange((height) => (room.value = roomFor(height))));
  }
  function leave() {
    stop();
    room.value = 0;
  }
  follow();
  onShow(follow);
  onHide(leave);
  return readonly(room);
}
