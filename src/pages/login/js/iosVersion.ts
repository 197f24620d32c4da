/** Apple sign-in exists from this version on. */
export const leastIOSVersion = 13;

/** The version in a text such as "iOS 12.5.7"; empty when it names none. */
export const findVersion = (system: string): string => /\d+\.\d+(\.\d+)?/.exec(system)?.[0] ?? "";

export const offersAppleSignIn = (platform: string, version: string): boolean =>
  platform === "ios" && parseInt(version) >= leastIOSVersion;
