import type { Stop } from "./stop";

export interface AudioService {
  /** A player that is silent until it is told to play. Hand its `close` to `useClosing()`. */
  open(src?: string): AudioPlayer;
}

export type AudioEvent = "play" | "pause" | "stop" | "end" | "error";

export interface AudioPlayer {
  /** The clip's address. Another one begins at its start. */
  src: string;
  /** In seconds; 0 until the phone knows it. */
  readonly duration: number;
  /** In seconds. */
  readonly position: number;
  /** Goes on from the present position. What can't be played is told as "error". */
  play(): void;
  pause(): void;
  /** Ends the playing and goes back to the start. */
  stop(): void;
  seek(seconds: number): void;
  on(event: AudioEvent, listener: () => void): Stop;
  /** Silent for good: nothing more is told. */
  close(): void;
}
