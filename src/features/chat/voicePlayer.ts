import { phone, type AudioPlayer } from "@/platform/phone";
import { useChatStore } from "@/store";

/** Outlives its page, and whoever started it. */
let current: { url: string; player: AudioPlayer } | undefined;

function end() {
  current?.player.close();
  current = undefined;
  useChatStore().setAudioUrl("");
}

/** Plays a clip from its start, or ends it if it is the one that plays. */
export function playAudio(url: string) {
  const isPlaying = current?.url === url;
  end();
  if (isPlaying) return;
  const player = phone.audio.open(url);
  current = { url, player };
  player.on("play", () => useChatStore().setAudioUrl(url));
  for (const event of ["pause", "stop", "end", "error"] as const) player.on(event, end);
  player.play();
}
