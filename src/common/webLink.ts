const PAGE = "/pages/chat/web-view/web-view?url=";

/** The first web address in a text. Punctuation right behind it isn't part of it. */
export const findWebLink = (text: string): string | undefined =>
  /(?:https?|ftp):\/\/[\w-]+(?:\.[\w-]+)+(?:[\w\-.,@?^=%&:/~+#]*[\w\-@?^=%&/~+#])?/i.exec(
    text,
  )?.[0];

/** Where the app shows a web address. */
export const webPageUrl = (link: string): string => PAGE + encodeURI(link);

/** The address in the query of that page: all that follows "url=", since it may hold "&" itself. */
export function linkInQuery(query: string): string {
  const link = /(?:^|&)url=(.*)/.exec(query)?.[1] ?? "";
  try {
    return decodeURI(link);
  } catch {
    return link;
  }
}
