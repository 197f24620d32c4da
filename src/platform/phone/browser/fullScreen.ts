/*
 * Fills the screen with a video or with the whole app, through the standard calls where they exist
 * and through the iPhone's own for videos elsewhere. `onVideoChange` merges the events of both
 * kinds into one yes or no. The video and the app share the document's single full screen element,
 * so each way out first checks which of them is there.
 */
import type { FullScreenService } from "../phone";
import { browserSystem } from "./system";

/** Not in the compiler's list: iPhones know only these, and only for videos. */
interface PhoneVideo extends HTMLVideoElement {
  webkitDisplayingFullscreen?: boolean;
  webkitEnterFullscreen?(): void;
  webkitExitFullscreen?(): void;
}
type Lock = (orientation: string) => Promise<void>;

const sides: Record<number, string> = {
  0: "portrait",
  90: "landscape-primary",
  [-90]: "landscape-secondary",
};

async function fill(video: HTMLVideoElement, direction: number) {
  await video.requestFullscreen({ navigationUI: "hide" });
  const lies = video.videoWidth > video.videoHeight;
  const { lock } = screen.orientation as ScreenOrientation & { lock?: Lock };
  // An angle that isn't listed, like the default 45, leaves the choice to the video's shape: 1920
  // by 1080 gives "landscape", 1080 by 1920 "portrait". A browser without `lock` skips this.
  await lock?.call(screen.orientation, sides[direction] ?? (lies ? "landscape" : "portrait"));
}

function fillOnIPhone(video: PhoneVideo) {
  // The iPhone's call works only once the metadata is there.
  if (video.readyState >= HTMLMediaElement.HAVE_METADATA) return video.webkitEnterFullscreen?.();
  // It plays full screen by itself what isn't told to stay in its place.
  video.playsInline = false;
  void video.play().catch(() => {});
}

export const browserFullScreen: FullScreenService = {
  showVideo(video, direction = 45) {
    // A refusal, and a computer that can't be turned, change nothing.
    if ("requestFullscreen" in video) fill(video, direction).catch(() => {});
    else fillOnIPhone(video);
  },
  onVideoChange(video, listener) {
    const end = new AbortController();
    let isFull = false;
    const tell = (now: boolean) => {
      // Two kinds of events may report the same change, and "fullscreenchange" also fires for
      // other elements.
      if (now === isFull) return;
      isFull = now;
      listener(now);
    };
    const look = () => tell(document.fullscreenElement === video);
    // The controller itself serves as the options, because it has a `signal` property; one abort
    // removes all three listeners.
    document.addEventListener("fullscreenchange", look, end);
    video.addEventListener("webkitbeginfullscreen", () => tell(true), end);
    video.addEventListener("webkitendfullscreen", () => tell(false), end);
    return () => end.abort();
  },
  leaveVideo() {
    // An app that fills the screen through `hideStatusBar` stays as it is.
    if (document.fullscreenElement instanceof HTMLVideoElement) {
      void document.exitFullscreen();
      return;
    }
    for (const video of document.querySelectorAll<PhoneVideo>("video")) {
      if (video.webkitDisplayingFullscreen) video.webkitExitFullscreen?.();
    }
  },
  hideStatusBar() {
    const app = document.documentElement;
    if (browserSystem.info().platform === "desktop") return () => {};
    app.requestFullscreen?.().catch(() => {});
    return () => {
      // By now a video may fill the screen, or the user may have left by himself; neither is to be
      // touched.
      if (document.fullscreenElement === app) void document.exitFullscreen();
    };
  },
};
