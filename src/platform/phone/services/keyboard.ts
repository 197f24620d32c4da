import type { Stop } from "./stop";

/** Pages place their fields by `useKeyboardRoom()`. */
export interface KeyboardService {
  /** How much of the app's screen the keyboard covers, in px; 0 without one on the screen. */
  height(): number;
  onHeightChange(listener: (height: number) => void): Stop;
  hide(): void;
}
