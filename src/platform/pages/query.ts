export type Query = Readonly<Record<string, string | undefined>>;

/** Splits at the first "?": a query may hold further ones. */
export function splitUrl(url: string): { path: string; query: string } {
  const mark = url.indexOf("?");
  return mark < 0
    ? { path: url, query: "" }
    : { path: url.slice(0, mark), query: url.slice(mark + 1) };
}

export const joinUrl = (path: string, query: string) => (query ? `${path}?${query}` : path);

/** The fields of a query, their values as they were sent. */
export function parseQuery(query: string): Query {
  const fields: Record<string, string> = {};
  for (const pair of query.split("&")) {
    const mark = pair.indexOf("=");
    if (mark > 0) fields[pair.slice(0, mark)] = pair.slice(mark + 1);
    else if (pair && mark < 0) fields[pair] = "";
  }
  return fields;
}

/** Writes any text, or a record as JSON, into a query. */
export function encodeQuery(value: string | number | boolean | object): string {
  return encodeURIComponent(typeof value === "object" ? JSON.stringify(value) : String(value));
}

/** Reads back what `encodeQuery` wrote. A text that can't be decoded comes back as it is. */
export function decodeQuery(text: string | undefined): string {
  try {
    return decodeURIComponent(text ?? "");
  } catch {
    return text ?? "";
  }
}

/**
 * The browser escapes Chinese text in an address that was typed or pasted. This undoes those
 * escapes alone: "%26" and its like belong to the query.
 */
export function undoBrowserEscapes(text: string): string {
  return text.replace(/(?:%[89A-F][0-9A-F])+/gi, decodeQuery);
}
