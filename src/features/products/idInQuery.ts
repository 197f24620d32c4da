import { decodeQuery, type Query } from "@/platform/pages";

/** What a page was opened for: its `id`, else all that follows "id=" in the text of a scanned code. */
export const idInQuery = ({ id, scene }: Query): string =>
  id || (/id=([^]*)/i.exec(decodeQuery(scene))?.[1] ?? "");
