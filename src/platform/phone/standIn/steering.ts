import type { Phone, PushEvent } from "../phone";
import type { Call } from "./calls";
import type { Settings } from "./settings";

/**
 * Steers the stand-in phone from the page, for tests and the browser's console. What `settings.ts`
 * answers beforehand isn't asked of whoever is at the screen:
 *
 *     standIn.set({ platform: "ios", answers: { payment: "cancel", scale: { kind: "TESC", weight: 65 } } });
 *     standIn.hide();
 */
export interface StandIn {
  /** What the app calls. */
  readonly phone: Phone;
  readonly settings: Settings;
  set(change: Partial<Settings>): void;
  /** Sends the app to the background, and brings it back. */
  hide(): void;
  show(): void;
  /** Moves the clock; timers run on as before. */
  passTime(ms: number): void;
  push(event: PushEvent): void;
  tapNotification(event: PushEvent): void;
  /** A shortcut on the phone's home screen: on iOS by its type, on Android by its id. */
  tapShortcut(name: string): void;
  /** Signs in the sample account with this phone number. */
  signIn(phone: string): Promise<void>;
  /** What the app has asked of the phone, the latest last. */
  readonly calls: readonly Call[];
}

declare global {
  interface Window {
    /** Only in builds for development. */
    standIn?: StandIn;
  }
}
