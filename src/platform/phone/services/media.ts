export type MediaSource = "album" | "camera";

/** What is picked or made here is a local file. */
export interface MediaService {
  /** "compressed" among the sizes gives pictures fit for a phone's connection. */
  pickImages(options: {
    count: number;
    sizeType: ("original" | "compressed")[];
    sourceType: MediaSource[];
  }): Promise<string[] | null>;
  /** The duration is 0 where the phone can't read it. */
  pickVideo(options: {
    sourceType: MediaSource[];
  }): Promise<{ path: string; duration: number; size: number } | null>;
  imageInfo(path: string): Promise<{ width: number; height: number; path: string }>;
  cropImage(
    path: string,
    area: { left: number; top: number; width: number; height: number },
  ): Promise<string>;
  /** A smaller copy of a photo, by a quality of up to 100; the photo itself if that isn't smaller. */
  compressImage(path: string, quality?: number): Promise<string>;
  /** The local file of a drawn picture. */
  drawnImage(canvas: HTMLCanvasElement): Promise<string>;
  videoFirstFrame(path: string): Promise<string>;
  saveImageToAlbum(path: string): Promise<void>;
  saveVideoToAlbum(path: string): Promise<void>;
}
