/*
 * Decides when a drawn keyboard stands beside the page and reports its height. Focus events lead
 * to `look`, which compares the height wanted now with `drawn`, swaps the drawing and emits the
 * change. Followers registered through `onHeightChange` are counted, and without one nothing is
 * drawn. Where nothing is drawn, the browser's own keyboard supplies the height.
 */
import { createEventBus } from "../../events";
import type { KeyboardService, Phone } from "../phone";
import { drawBeside } from "./drawBeside";
import DrawnKeyboard from "./DrawnKeyboard.vue";
import type { OpenSettings } from "./settings";

const FIELDS = "textarea:read-write, input:read-write";

/**
 * Draws a keyboard where the computer has none on its screen, for those pages alone that make room
 * for one by themselves.
 */
export function standInKeyboard(settings: OpenSettings, browser: Phone): KeyboardService {
  const usualHeight = browser.system.info().platform === "desktop" ? 300 : 0;
  const { keyboard } = browser;
  const events = createEventBus<{ change: number }>();
  let followers = 0;
  let drawn = 0;
  let remove = () => {};

  function look() {
    const isWanted = followers > 0 && document.activeElement?.matches(FIELDS);
    const height = isWanted ? (settings.current.keyboardHeight ?? usualHeight) : 0;
    // Moving from one field to another keeps the height, so the keyboard is neither redrawn nor
    // announced again.
    if (height === drawn) return;
    drawn = height;
    remove();
    remove = height > 0 ? drawBeside(DrawnKeyboard, { height, onHide: keyboard.hide }) : () => {};
    events.emit("change", height);
  }
  // Between two fields nothing has the focus.
  const lookSoon = () => setTimeout(look);
  document.addEventListener("focusin", lookSoon);
  document.addEventListener("focusout", lookSoon);

  return {
    height: () => drawn || keyboard.height(),
    onHeightChange(listener) {
      followers += 1;
      // The listener hears both sources: the drawn keyboard and the browser's own.
      const stops = [events.on("change", listener), keyboard.onHeightChange(listener)];
      return () => {
        followers -= 1;
        for (const stop of stops) stop();
        // Takes the keyboard away once the last follower has left.
        look();
      };
    },
    hide: keyboard.hide,
  };
}
