import type { Stop } from "./stop";

export interface PushEvent {
  /** The record that the server sent, as JSON text or parsed. */
  payload?: unknown;
  /** iOS: present on a notification that the system delivered. */
  aps?: unknown;
  /** iOS: "receive" for a message handed to the running app, "click" for a tapped notification. */
  type?: string;
  /** iOS: may carry the record of a tapped notification in place of `payload`. */
  component?: unknown;
}

export interface PushService {
  /** Says so on a phone that gets none. */
  readonly missing?: string;
  /** Empty while the phone has no push service. */
  clientId(): Promise<string>;
  /** Lets the system show incoming notifications on its own. */
  setAutoNotification(on: boolean): void;
  onReceive(listener: (event: PushEvent) => void): Stop;
  onClick(listener: (event: PushEvent) => void): Stop;
  /** Shows a notification; `cover` replaces the one before. */
  notify(notification: { title: string; content: string; payload: string; cover: boolean }): void;
  /** iOS: the badge that the push vendor keeps. */
  setVendorBadge(count: number): void;
}
