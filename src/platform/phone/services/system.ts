export interface SystemInfo {
  /** "android" or "ios" on the phones that the app is made for. */
  platform: string;
  /** Name and version of the system, such as "iOS 16.4". */
  system: string;
  model: string;
  /** Name of the framework's platform, for the behaviour log. */
  uniPlatform: string;
  pixelRatio: number;
  /** Sizes in px, of the app's own screen also where it stands in a wide window. */
  screenWidth: number;
  screenHeight: number;
  windowWidth: number;
  windowHeight: number;
  statusBarHeight: number;
  safeArea: { left: number; top: number; right: number; bottom: number };
  safeAreaInsets: { left: number; top: number; right: number; bottom: number };
}

export interface SystemService {
  info(): SystemInfo;
}
