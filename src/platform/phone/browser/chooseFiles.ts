import { PhoneFailure, type MediaSource } from "../phone";
import { startFileWorker } from "./fileWorker";

export interface FileChoice {
  kind: "image" | "video";
  count: number;
  sourceType: MediaSource[];
}

/** Lets the user pick files with the browser's own picker; null when he closes it. */
export function chooseFiles({ kind, count, sourceType }: FileChoice): Promise<File[] | null> {
  if (navigator.userActivation?.isActive === false) {
    return Promise.reject(new PhoneFailure("请点击按钮后选择文件"));
  }
  void startFileWorker(); // ready by the time that the user has picked

  const input = document.createElement("input");
  input.type = "file";
  input.accept = `${kind}/*`;
  input.multiple = count > 1;
  input.hidden = true;
  if (!sourceType.includes("album")) input.capture = "environment";
  document.body.append(input); // Safari forgets an input that stands nowhere
  return new Promise<File[] | null>((resolve) => {
    input.onchange = () => resolve([...(input.files ?? [])].slice(0, count));
    input.oncancel = () => resolve(null);
    input.click();
  }).finally(() => input.remove());
}
