/*
 * Sends the app's requests, uploads and downloads. `request` uses `fetch` with a time limit of its
 * own, while the other two go through `transfer` and the local files. Callers get `browserHttp`,
 * which wraps each method in `whilePresent`. For `request`, an error status is an ordinary answer,
 * and only a missing answer throws.
 */
import { encodeQuery, joinUrl } from "../../pages/query";
import { PhoneFailure, type HttpRequest, type HttpService } from "../phone";
import { nameIn, readFile, storeFile } from "./files";
import { whilePresent } from "./presence";
import { PATIENCE_MS, transfer } from "./transfer";

/**
 * What is sent as the app closes arrives all the same. Browsers do so much for 64 KB at a time, and
 * refuse what goes beyond.
 */
const LONGEST_LAST_WORD = 2000;

const http: HttpService = {
  async request(request) {
    // Phones of 2021 know no AbortSignal.timeout.
    const patience = new AbortController();
    // The limit covers the reading of the body too, since the timer is cleared only at the very
    // end.
    const timer = setTimeout(() => patience.abort(), PATIENCE_MS);
    // A GET has no body and counts as length 0 below, so it is kept alive like a short POST.
    const body = request.method === "POST" ? JSON.stringify(request.data) : undefined;
    try {
      const response = await fetch(addressOf(request), {
        method: request.method,
        headers: request.header,
        body,
        cache: "no-store",
        keepalive: (body?.length ?? 0) < LONGEST_LAST_WORD,
        signal: patience.signal,
      });
      return { statusCode: response.status, data: parseBody(await response.text()) };
    } catch {
      // `fetch` rejects in both cases; only the signal tells whether time ran out.
      throw new PhoneFailure(patience.signal.aborted ? "请求超时" : "网络连接失败");
    } finally {
      clearTimeout(timer);
    }
  },

  async upload({ url, filePath, name, header, formData }) {
    const body = new FormData();
    for (const [field, value] of Object.entries(formData)) body.append(field, value);
    // A file that doesn't exist fails here, before anything is sent.
    body.append(name, await readFile(filePath));
    const answer = await transfer({ method: "POST", url, header, body });
    return { statusCode: answer.statusCode, data: await answer.body.text() };
  },

  async download(url, onProgress) {
    const { statusCode, body } = await transfer({ method: "GET", url, onProgress });
    // The body is stored whatever the status, so a caller must look at `statusCode` before using
    // the file.
    return { statusCode, tempFilePath: await storeFile(body, nameIn(url)) };
  },
};

export const browserHttp: HttpService = {
  request: (request) => whilePresent(http.request(request)),
  upload: (request) => whilePresent(http.upload(request)),
  download: (url, onProgress) => whilePresent(http.download(url, onProgress)),
};

function addressOf({ method, url, data }: HttpRequest): string {
  if (method === "POST") return url;
  // Null and undefined are left out, but 0, false and an empty text are sent.
  const query = Object.entries(data)
    .filter(([, value]) => value != null)
    .map(([name, value]) => `${name}=${encodeQuery(value)}`)
    .join("&");
  // With `{ x: 2 }`, "/a?b=1" becomes "/a?b=1&x=2" and "/a" becomes "/a?x=2". Without any data the
  // address stays as it is.
  return query && url.includes("?") ? `${url}&${query}` : joinUrl(url, query);
}

function parseBody(text: string): unknown {
  try {
    // A plain text that happens to be JSON is converted as well: "12" arrives as a number.
    return JSON.parse(text);
  } catch {
    return text;
  }
}
