import type { Recording } from "./recording";

export interface RecorderService {
  /** Records a voice as mp3, from the moment at which this resolves. */
  start(): Promise<Recording>;
}
