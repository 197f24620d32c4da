/** The web page to show; undefined for anything else, which could run as a part of the app. */
export function webPage(link: string): URL | undefined {
  try {
    const url = new URL(link);
    return /^https?:$/.test(url.protocol) ? url : undefined;
  } catch {
    return undefined;
  }
}

/** A page from elsewhere keeps its own storage; one from the app's own server never gets the app's. */
export const sandboxOf = (url: URL, appOrigin: string): string =>
  "allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox" +
  (url.origin === appOrigin ? "" : " allow-same-origin");
