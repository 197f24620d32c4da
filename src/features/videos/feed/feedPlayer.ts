import { reactive, ref, useTemplateRef } from "vue";
import { useClosing } from "@/platform/phone";
import { isAtEnd } from "./feedPlaces";

/** How long the picture has to move before the cover goes, in seconds. */
const REVEAL_AFTER = 0.5;
const REWIND_SHOWN_MS = 1000;

/** The one player of a feed. It moves from video to video; `onEnd` hears of each full viewing. */
export function useFeedPlayer(name: string, { onEnd }: { onEnd: () => void }) {
  const video = useTemplateRef<HTMLVideoElement>(name);
  const untilClosed = useClosing();
  /** The place in the feed of what it has; -1 before the first. */
  const place = ref(-1);
  const state = reactive({
    isPaused: false,
    /** The picture moves, and the cover can go. */
    isRevealed: false,
    /** It has just begun anew. */
    hasEnded: false,
    /** Whole seconds. */
    position: 0,
    duration: 0,
    dragTime: 0,
  });
  let forget: ReturnType<typeof setTimeout>;
  untilClosed(() => clearTimeout(forget));
  untilClosed(() => video.value?.pause());

  /** A phone that wants a touch before the sound refuses: the play icon then waits for it. */
  function play() {
    if (video.value?.error) loadAgain(video.value);
    return video.value?.play().catch(({ name }: Error) => {
      if (name === "NotAllowedError") state.isPaused = true;
    });
  }

  /** A film that the line has cut goes on where it stopped. */
  function loadAgain(film: HTMLVideoElement) {
    const { currentTime } = film;
    film.load();
    film.currentTime = currentTime;
  }

  function resetProgress() {
    state.dragTime = 0;
    state.position = 0;
  }

  function rewind() {
    if (!video.value || place.value < 0) return;
    video.value.pause();
    video.value.currentTime = 0;
  }

  /** What it has is on no longer. */
  function leave() {
    rewind();
    place.value = -1;
    resetProgress();
  }

  return {
    place,
    state,
    rewind,
    leave,

    begin(newPlace: number, address: string) {
      if (!video.value) return;
      place.value = newPlace;
      Object.assign(state, { isRevealed: false, isPaused: false, duration: 0 });
      video.value.src = address;
      void play();
    },

    toggle() {
      if (place.value < 0) return;
      if (state.isPaused) void play();
      else video.value?.pause();
      state.isPaused = !state.isPaused;
    },

    pause: () => video.value?.pause(),
    resume: () => place.value >= 0 && void play(),

    seek(seconds: number) {
      if (video.value) video.value.currentTime = seconds;
    },

    events: {
      play() {
        state.isPaused = false;
      },
      pause() {
        if (!video.value?.ended) state.isPaused = true;
      },
      error() {
        state.isPaused = true; // the play icon offers another try
      },
      timeupdate() {
        if (!video.value) return;
        if (video.value.currentTime >= REVEAL_AFTER) state.isRevealed = true;
        state.position = Math.floor(video.value.currentTime);
        state.duration = Math.floor(video.value.duration) || 0;
      },
      ended() {
        if (!isAtEnd(Math.max(state.position, state.dragTime), state.duration)) return;
        state.hasEnded = true;
        clearTimeout(forget);
        forget = setTimeout(() => (state.hasEnded = false), REWIND_SHOWN_MS);
        resetProgress();
        if (video.value) video.value.currentTime = 0;
        void play();
        onEnd();
      },
    },
  };
}
