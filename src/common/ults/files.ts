import { showLoading } from "@/platform/overlays";
import { phone, PhoneFailure } from "@/platform/phone";
import { showToast } from "./toast";

const kinds = [
  ["image", /^(png|jpe?g|bmp|gif)$/],
  ["txt", /^txt$/],
  ["excel", /^xlsx?$/],
  ["word", /^(docx?|wps)$/],
  ["pdf", /^pdf$/],
  ["ppt", /^pptx?$/],
  ["video", /^(mp4|m2v|mkv)$/],
  ["radio", /^(mp3|wav|wmv)$/],
  ["zip", /^zip$/],
  ["rar", /^rar$/],
] as const;

/** What kind of file a name or an address ends in; "" when it tells nothing. */
export function initFiletype(name: string | null | undefined) {
  const ending = name?.split(".").at(-1)?.toLowerCase();
  if (!ending) return "";
  return kinds.find(([, endings]) => endings.test(ending))?.[0] ?? "other";
}

/** Shows a document of the web in the phone's own viewer. */
export async function openFile(url: string) {
  await phone.files.open(await download(url));
}

export async function saveNetImage(path: string) {
  try {
    await phone.media.saveImageToAlbum(path);
    showToast("保存图片成功", "success");
  } catch (failure) {
    showToast(textOf(failure));
  }
}

export async function saveNetVideo(url: string) {
  showLoading({ title: "保存视频中..." });
  let step = "下载";
  try {
    const path = await download(url);
    step = "保存";
    await phone.media.saveVideoToAlbum(path);
    showToast("保存视频成功");
  } catch (failure) {
    showToast(`${step}视频发生错误:${textOf(failure)}`);
  }
}

async function download(url: string): Promise<string> {
  const { statusCode, tempFilePath } = await phone.http.download(url);
  if (statusCode !== 200) throw new PhoneFailure(`HTTP ${statusCode}`);
  return tempFilePath;
}

const textOf = (failure: unknown) => (failure instanceof Error ? failure.message : String(failure));
