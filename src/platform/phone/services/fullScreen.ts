import type { Stop } from "./stop";

/**
 * Phones allow it right after a touch, and some not at all. Then nothing changes, and a video plays
 * on in its place.
 */
export interface FullScreenService {
  /**
   * Shows a video over the whole screen. Direction 0 keeps the phone upright, 90 and -90 turn it
   * to either side, any other one follows the picture.
   */
  showVideo(video: HTMLVideoElement, direction?: number): void;
  /** Tells when the video takes the whole screen and when it gives it back. */
  onVideoChange(video: HTMLVideoElement, listener: (isFullScreen: boolean) => void): Stop;
  leaveVideo(): void;
  /** Gives the app the place of the status bar, until the returned function is called. */
  hideStatusBar(): Stop;
}
