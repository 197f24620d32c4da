const SERVER_KEEPS_SOCKETS_MS = 120_000;
/** Android lets them live a little longer. */
const ANDROID_KEEPS_SOCKETS_MS = 180_000;
const RESTART_MS = 600_000;

export interface BackgroundStay {
  /** How long the app was in the background, in ms. */
  away: number;
  platform: string;
  isSignedIn: boolean;
}

/** What the app does about its sockets, and whether it starts anew, when it comes back. */
export function afterBackground({ away, platform, isSignedIn }: BackgroundStay) {
  const limit = platform === "android" ? ANDROID_KEEPS_SOCKETS_MS : SERVER_KEEPS_SOCKETS_MS;
  return {
    sockets: !isSignedIn ? "leave" : away >= limit ? "rebuild" : "check",
    isRestart: away >= RESTART_MS,
  } as const;
}
