/** The record that a push message carries. */
export interface PushPayload {
  title?: string;
  content?: string;
  /** What a tap opens; the home tab without it. */
  url?: string;
  /** An address, or a path inside the app. */
  icon?: string;
  /** Set on the copy that the app itself posts as a notification. */
  isLocal?: boolean;
}
