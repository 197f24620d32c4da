import { phone } from "@/platform/phone";
import { storage } from "@/settings/storage";

/** Where a notice's picture is read from. It is kept on the phone: the same faces come again. */
export async function getImageInfo(source: string): Promise<string> {
  if (!source.startsWith("http")) return source;
  const key = `showCustomMsg-${source}` as const;
  const kept = storage.read(key);
  if (kept && (await phone.files.exists(kept))) return kept;
  try {
    const { statusCode, tempFilePath } = await phone.http.download(source);
    if (statusCode !== 200) return source;
    const path = await phone.files.save(tempFilePath);
    storage.write(key, path);
    return path;
  } catch {
    // Some servers let a picture be shown, but not read.
    return source;
  }
}
