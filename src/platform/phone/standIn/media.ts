/*
 * Wraps the browser's media service: picking can be answered from the settings, and both ways of
 * saving first ask for the album permission of the current platform.
 */
import { chooseFiles } from "../browser/chooseFiles";
import { readFile } from "../browser/files";
import { browserMedia } from "../browser/media";
import { PhoneFailure, type MediaService, type PermissionService } from "../phone";
import type { OpenSettings } from "./settings";

/** Picks what it was told to, and saves to the album only where the app may. */
export function standInMedia(settings: OpenSettings, permissions: PermissionService): MediaService {
  const media = browserMedia(async (choice) => {
    const { files } = settings.current.answers;
    if (files === undefined) return chooseFiles(choice);
    // Null passes through unread as the closed picker. Of three preset files with a `count` of 1,
    // only the first is read.
    return files && Promise.all(files.slice(0, choice.count).map(readFile));
  });

  const ifAllowed = (save: MediaService["saveImageToAlbum"]) => async (path: string) => {
    const isIos = settings.current.platform === "ios";
    const name = isIos ? "photoLibrary" : "android.permission.WRITE_EXTERNAL_STORAGE";
    // Only 1 counts as granted; any other answer throws before anything is saved.
    if ((await permissions.request(name)) !== 1) throw new PhoneFailure("没有相册权限");
    await save(path);
  };
  return {
    ...media,
    saveImageToAlbum: ifAllowed(media.saveImageToAlbum),
    saveVideoToAlbum: ifAllowed(media.saveVideoToAlbum),
  };
}
