import type { Phone } from "./phone";

export { useClosing } from "./closing";
export * from "./phone";

/**
 * The phone that the app runs on, set once at start. `services/` holds its interfaces, a file each;
 * `browser/` serves them, and `standIn/` imitates what a browser lacks.
 *
 *     const untilClosed = useClosing();
 *     const recording = await phone.recorder.start(); // a refusal rejects with the code REFUSED
 *     untilClosed(recording.drop);
 *     voice.value = await recording.stop();
 *
 * A live camera is the view `live-camera`, and a refused permission is explained by
 * `kx-check-authorize`. A bar with a field at the page's end leaves `useKeyboardRoom()` px free.
 */
export let phone: Phone;

export function usePhone(implementation: Phone) {
  phone = implementation;
}
