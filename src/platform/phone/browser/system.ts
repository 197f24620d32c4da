/*
 * Describes the phone from three sources: the user agent for platform and model, the layout for
 * the screen size, and a hidden probe element for the safe area. `info()` measures anew at each
 * call, so it follows a turned screen.
 */
import { screenSize } from "../../layout";
import type { SystemService } from "../phone";

/** What the browser tells of the phone; newer ones name the model "K" for every Android. */
export function readUserAgent(userAgent: string, touchPoints: number) {
  // "Android 13; SM-G991B Build/TP1A)" gives version 13 and, with the build cut off below, model
  // SM-G991B.
  const android = /Android ([\d.]+)(?:; ([^;)]+))?/.exec(userAgent);
  if (android) {
    return {
      platform: "android",
      system: `Android ${android[1]}`,
      model: android[2]?.replace(/ Build\/.*/, "") ?? "Android",
    };
  }
  const ios = /(iPhone|iPad|iPod).*? OS ([\d_]+)/.exec(userAgent);
  if (ios) {
    const version = ios[2]?.replaceAll("_", ".");
    return { platform: "ios", system: `iOS ${version}`, model: ios[1] ?? "iPhone" };
  }
  // An iPad gives itself out for a Mac, but no Mac takes touches.
  const isPad = userAgent.includes("Macintosh") && touchPoints > 1;
  // The Mac version that an iPad names says nothing of its iOS, so Safari's version takes its
  // place. If that is absent too, the trim leaves plain "iOS".
  const padVersion = /Version\/([\d.]+)/.exec(userAgent)?.[1] ?? "";
  return isPad
    ? { platform: "ios", system: `iOS ${padVersion}`.trim(), model: "iPad" }
    : { platform: "desktop", system: "", model: "" };
}

export const browserSystem: SystemService = {
  info() {
    const { width, height } = screenSize();
    const insets = safeAreaInsets();
    // `safeArea` holds edges, not margins: with a height of 800 and a bottom inset of 34, its
    // bottom is 766.
    const { left, top, right, bottom } = insets;
    return {
      ...readUserAgent(navigator.userAgent, navigator.maxTouchPoints),
      uniPlatform: "web",
      pixelRatio: devicePixelRatio,
      screenWidth: width,
      screenHeight: height,
      windowWidth: width,
      windowHeight: height,
      statusBarHeight: top,
      safeArea: { left, top, right: width - right, bottom: height - bottom },
      safeAreaInsets: insets,
    };
  },
};

/** Only style sheets know them. */
function safeAreaInsets() {
  // Scripts can't read `env()` directly, so it is set as padding and read back in pixels. Being
  // fixed, the probe doesn't move the page.
  const probe = document.createElement("div");
  probe.style.position = "fixed";
  const sides = ["left", "top", "right", "bottom"] as const;
  for (const side of sides) {
    probe.style.setProperty(`padding-${side}`, `env(safe-area-inset-${side}, 0px)`);
  }
  // Computed styles exist only for an element in the document.
  document.body.append(probe);
  const style = getComputedStyle(probe);
  const [left = 0, top = 0, right = 0, bottom = 0] = sides.map(
    (side) => parseFloat(style.getPropertyValue(`padding-${side}`)) || 0,
  );
  probe.remove();
  return { left, top, right, bottom };
}
