/*
 * Picks, measures, crops and shrinks pictures and videos for the app. Whatever is new goes through
 * `storeFile`, and the path it gives is what the other methods take, so a picked photo can be
 * cropped and then compressed. Work on a video first waits in `loadVideo` until a frame is
 * decoded, and fails there if none comes in time.
 */
import { PhoneFailure, type MediaService } from "../phone";
import { chooseFiles } from "./chooseFiles";
import { nameIn, readFile, saveAs, storeFile } from "./files";
import { compress, compressPhoto, contentOf, draw, loadPicture } from "./pictures";

export function browserMedia(choose = chooseFiles): MediaService {
  const saveToAlbum = async (path: string) => saveAs(await readFile(path));

  return {
    async pickImages({ sizeType, ...choice }) {
      const picked = await choose({ kind: "image", ...choice });
      if (!picked) return null;
      const mayCompress = sizeType.includes("compressed");
      const paths: string[] = [];
      // One by one: a cheap phone has no room for nine decoded photos.
      for (const file of picked) {
        // `compressPhoto` hands back the file itself when it can't shrink it, so one unreadable
        // photo doesn't lose the others.
        paths.push(await storeFile(mayCompress ? await compressPhoto(file) : file, file.name));
      }
      return paths;
    },

    async pickVideo({ sourceType }) {
      const picked = await choose({ kind: "video", count: 1, sourceType });
      const file = picked?.[0];
      if (!file) return null;
      const path = await storeFile(file, file.name);
      // A video that won't load still counts as picked, with duration 0; so does one whose
      // duration is Infinity or NaN.
      const duration = await loadVideo(path).then(
        (video) => (Number.isFinite(video.duration) ? video.duration : 0),
        () => 0,
      );
      return { path, duration, size: file.size };
    },

    async imageInfo(path) {
      const { naturalWidth, naturalHeight } = await loadPicture(path);
      return { width: naturalWidth, height: naturalHeight, path };
    },

    async cropImage(path, area) {
      const { type, name } = await readFile(path);
      return storeFile(await draw(await loadPicture(path), area, type), name);
    },

    async compressImage(path, quality = 80) {
      const photo = await readFile(path);
      const smaller = await compress(photo, quality / 100);
      // `compress` returns the very same object when nothing was gained, so comparing identity is
      // enough to keep the old path and store no second copy.
      return smaller === photo ? path : storeFile(smaller, smaller.name);
    },

    drawnImage: async (canvas) => storeFile(await contentOf(canvas, "image/png"), "drawing"),

    async videoFirstFrame(path) {
      const video = await loadVideo(path);
      // The size is 0 by 0 until the video has loaded, hence the wait above.
      const area = { left: 0, top: 0, width: video.videoWidth, height: video.videoHeight };
      return storeFile(await draw(video, area, "image/jpeg"), `${nameIn(path)}.jpg`);
    },

    saveImageToAlbum: saveToAlbum,
    saveVideoToAlbum: saveToAlbum,
  };
}

const VIDEO_LIMIT_MS = 8000;

/** The video with its first frame decoded. */
function loadVideo(path: string): Promise<HTMLVideoElement> {
  const video = document.createElement("video");
  video.muted = true;
  video.playsInline = true;
  video.preload = "auto";
  return new Promise((resolve, reject) => {
    // Both an error and the time limit end here. Once the promise has settled, a later call does
    // nothing, so the timer needn't be cleared.
    const fail = () => reject(new PhoneFailure("视频无法读取"));
    video.onloadeddata = () => resolve(video);
    video.onerror = fail;
    setTimeout(fail, VIDEO_LIMIT_MS); // some phones decode nothing while they save power
    video.src = path;
  });
}
