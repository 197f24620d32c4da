/*
 * Wraps one XMLHttpRequest in a promise, with a timer that each sign of progress in either
 * direction starts afresh. If it runs out, the request is aborted, and the abort handler rejects
 * the promise.
 */
import { PhoneFailure } from "../phone";

export const PATIENCE_MS = 60_000;

/** Sends or fetches a file. A slow line may take its time, one on which nothing moves may not. */
export function transfer({
  method,
  url,
  header = {},
  body,
  onProgress,
}: {
  method: "GET" | "POST";
  url: string;
  header?: Record<string, string>;
  body?: FormData;
  onProgress?: (progress: { downloadedSize: number; totalSize: number }) => void;
}): Promise<{ statusCode: number; body: Blob }> {
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open(method, url);
    request.responseType = "blob";
    for (const [name, value] of Object.entries(header)) request.setRequestHeader(name, value);

    let patience: ReturnType<typeof setTimeout>;
    const wait = () => {
      clearTimeout(patience);
      patience = setTimeout(() => request.abort(), PATIENCE_MS);
    };
    request.upload.onprogress = wait;
    request.onprogress = ({ loaded, total }) => {
      wait();
      onProgress?.({ downloadedSize: loaded, totalSize: total });
    };
    // An answer of any status resolves, a 404 as well; callers have to look at `statusCode`.
    request.onload = () => resolve({ statusCode: request.status, body: request.response });
    request.onerror = () => reject(new PhoneFailure("网络连接失败"));
    request.onabort = () => reject(new PhoneFailure("请求超时"));
    // Comes after load, error and abort alike, so no timer outlives its request.
    request.onloadend = () => clearTimeout(patience);
    // Runs before the first progress, so a line that never moves is given up too.
    wait();
    request.send(body);
  });
}
