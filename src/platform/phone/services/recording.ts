import type { Stop } from "./stop";

/**
 * Runs until it is stopped or dropped, or until the phone takes the microphone or the camera away,
 * as for a call. Hand `drop` to `useClosing()`.
 */
export interface Recording {
  /** Ends it and gives its local file. After an interruption that is what there was until then. */
  stop(): Promise<string>;
  /** Ends it and keeps nothing. Does nothing once it has been stopped. */
  drop(): void;
  onInterrupted(listener: () => void): Stop;
}
