import type { Recording } from "./recording";
import type { Stop } from "./stop";

export type CameraSide = "back" | "front";

/** In px, as the camera counts: its width runs along the height of an upright phone. */
export interface CameraSize {
  width: number;
  height: number;
}

/** Pages place `live-camera`, which opens and closes the camera with them. */
export interface CameraService {
  /** The sizes that the camera can show, the largest first. */
  sizes(side: CameraSide): Promise<CameraSize[]>;
  /** Fills an element with the live picture, and resolves when it is there. */
  open(place: HTMLElement, options: { side: CameraSide; size?: CameraSize }): Promise<OpenCamera>;
}

export interface OpenCamera {
  /** Brings the picture nearer, up to 4 times. */
  zoom(factor: number): void;
  /** A photo of what the element shows, as a local file. */
  snapshot(): Promise<string>;
  /** Films with sound; only this asks for the microphone. */
  film(options?: { size?: CameraSize; bitRate?: number }): Promise<Recording>;
  /** The phone has taken the camera away. It can be opened anew. */
  onLost(listener: () => void): Stop;
  /** Ends a film too. */
  close(): void;
}
