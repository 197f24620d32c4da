/*
 * Plays sound through one audio element per player and turns the element's callbacks into the
 * player's events. Each event passes through `tell`, which updates `isPlaying` before it emits, so
 * the play and pause callbacks can compare the element with what listeners last heard and drop
 * repeats.
 */
import { createEventBus } from "../../events";
import type { AudioEvent, AudioPlayer, AudioService } from "../phone";

export const browserAudio: AudioService = { open: (src = "") => openPlayer(src) };

function openPlayer(firstSrc: string): AudioPlayer {
  const events = createEventBus<Record<AudioEvent, void>>();
  const element = new Audio();
  element.preload = "metadata";
  let isClosed = false;
  /** As the listeners know it: the element tells of each change later, and of some twice. */
  let isPlaying = false;

  function tell(event: AudioEvent) {
    isPlaying = event === "play";
    if (!isClosed) events.emit(event, undefined);
  }
  function load(src: string) {
    // This also sets `isPlaying` to false, so a late pause callback for the old source stays
    // silent.
    if (isPlaying) tell("stop");
    if (src) element.src = src;
    else element.removeAttribute("src");
    element.load();
  }

  element.onplay = () => {
    if (!element.paused && !isPlaying) tell("play");
  };
  element.onpause = () => {
    // At its natural end the element pauses too; that moment is left to "end".
    if (element.paused && isPlaying && !element.ended) tell("pause");
  };
  element.onended = () => tell("end");
  element.onerror = () => {
    if (element.hasAttribute("src")) tell("error");
  };
  load(firstSrc);

  return {
    get src() {
      return element.getAttribute("src") ?? "";
    },
    set src(src) {
      load(src);
    },
    get duration() {
      // The duration is NaN before the metadata arrives and infinite for a live stream.
      return Number.isFinite(element.duration) ? element.duration : 0;
    },
    get position() {
      return element.currentTime;
    },
    play() {
      element.play().catch(({ name }: DOMException) => {
        // The other failures are an interruption, and what `onerror` tells.
        if (name === "NotAllowedError") tell("error");
      });
    },
    pause: () => element.pause(),
    stop() {
      element.pause();
      element.currentTime = 0;
      tell("stop");
    },
    seek(seconds) {
      element.currentTime = seconds;
    },
    on: events.on,
    close() {
      // Set first, so that the "stop" from `load` reaches nobody.
      isClosed = true;
      element.pause();
      load("");
    },
  };
}
