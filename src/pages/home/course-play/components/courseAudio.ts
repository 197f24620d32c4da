import { computed, ref } from "vue";
import type { AudioPlayer } from "@/platform/phone/services/audio";

const POLL_MS = 500;
const TICK_MS = 1000;

/** Plays a lesson's sound, and counts its seconds by itself while it plays. */
export function createCourseAudio(player: AudioPlayer, url: string) {
  const music_play = ref(false);
  /** Whole seconds; 0 until the phone knows it. */
  const total_time = ref(0);
  const now_time = ref(0);
  let poll: ReturnType<typeof setInterval> | undefined;
  let tick: ReturnType<typeof setInterval> | undefined;

  function stopTick() {
    clearInterval(tick);
    tick = undefined;
  }

  function readDuration() {
    if (!player.duration) return;
    total_time.value = Math.round(player.duration);
    clearInterval(poll);
  }

  function count() {
    if (music_play.value) now_time.value += 1;
    if (!total_time.value || now_time.value < total_time.value) return;
    music_play.value = false;
    now_time.value = 0;
    stopTick();
  }

  function playAudio() {
    player.src = url;
    clearInterval(poll);
    poll = setInterval(readDuration, POLL_MS);
    tick = setInterval(count, TICK_MS);
  }

  return {
    music_play,
    total_time,
    now_time,
    percent: computed(() =>
      total_time.value ? Math.min(100, (100 * now_time.value) / total_time.value) : 0,
    ),

    clickAudio() {
      music_play.value = !music_play.value;
      if (!music_play.value) player.pause();
      else {
        if (!tick) playAudio();
        player.play();
      }
    },

    sliderChange(percent: number) {
      now_time.value = (percent / 100) * total_time.value;
      player.seek(now_time.value);
    },

    close() {
      music_play.value = false;
      clearInterval(poll);
      stopTick();
      player.close();
    },
  };
}
