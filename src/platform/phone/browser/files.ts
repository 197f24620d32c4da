import { decodeQuery } from "../../pages/query";
import { PhoneFailure, type FileService } from "../phone";
import { deleteFiles, findFile, keepFile, putFile } from "./fileStore";
import { startFileWorker } from "./fileWorker";

const ROOT = "/phone-files/";

/** Pages and servers tell a file's kind by the end of its name. */
const endings: Record<string, string> = {
  "image/jpeg": ".jpg",
  "image/png": ".png",
  "image/gif": ".gif",
  "image/webp": ".webp",
  "image/svg+xml": ".svg",
  "video/mp4": ".mp4",
  "audio/mpeg": ".mp3",
};

/** Makes a local file and gives its path. */
export async function storeFile(content: Blob, name: string): Promise<string> {
  const file = named(content, name);
  const ending = /\.\w+$/.exec(file.name)?.[0] ?? "";
  const isAnswered = startFileWorker();
  const path = `${ROOT}${Date.now()}-${Math.random().toString(36).slice(2)}${ending}`;
  try {
    await putFile(path, file);
    if (await isAnswered) return path;
  } catch {
    // No room: the file lasts as long as the app is open, like without a worker.
  }
  return `${URL.createObjectURL(file)}#/${encodeURIComponent(file.name)}`;
}

/** The file behind any address, local or not. */
export async function readFile(path: string): Promise<File> {
  const stored = path.startsWith(ROOT) ? await findFile(path) : await fetchFile(path);
  if (!stored) throw new PhoneFailure("文件不存在");
  return stored;
}

/** The last part of an address's path. */
export const nameIn = (url: string) =>
  url.startsWith("data:") ? "file" : decodeQuery(url.replace(/\?.*/, "").split("/").at(-1));

function named(content: Blob, name: string): File {
  const { type } = content;
  const ending = endings[type];
  return new File([content], ending ? name.replace(/(\.\w+)?$/, ending) : name, { type });
}

async function fetchFile(url: string): Promise<File | undefined> {
  const response = await fetch(url).catch(() => undefined);
  if (!response?.ok) return undefined;
  return named(await response.blob(), nameIn(url));
}

/** Hands a file to the browser's downloads. */
export function saveAs(file: File) {
  const link = document.createElement("a");
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}

const isLocal = (path: string) => path.startsWith(ROOT) || path.startsWith("blob:");

export const browserFiles: FileService = {
  isLocal,
  async save(path) {
    await readFile(path);
    await keepFile(path);
    return path;
  },
  exists: async (path) =>
    isLocal(path) &&
    readFile(path).then(
      () => true,
      () => false,
    ),
  size: async (path) => (await readFile(path)).size,
  async remove(path) {
    if (path.startsWith(ROOT)) await deleteFiles(path);
    else URL.revokeObjectURL(path.replace(/#.*/, ""));
  },
  // Their paths begin with the time.
  removeBefore: (time) => deleteFiles(IDBKeyRange.upperBound(ROOT + time)),
  async open(path) {
    const file = await readFile(path);
    if (!path.startsWith(ROOT) || !window.open(path)) saveAs(file);
  },
};
