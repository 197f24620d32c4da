export type Piece = { text: string } | { picture: string };

const BREAKS = new Set(["BR", "P", "DIV", "LI"]);

/** What a comment's HTML says: its texts and pictures. Nothing in it runs or loads. */
export function commentPieces(html: string | null | undefined): Piece[] {
  const pieces: Piece[] = [];

  function say(text: string) {
    const last = pieces.at(-1);
    if (last && "text" in last) last.text += text;
    else if (text) pieces.push({ text });
  }
  function read(node: Node) {
    if (node instanceof Text) say(node.data);
    if (!(node instanceof Element) || /^(script|style|template)$/i.test(node.tagName)) return;
    if (BREAKS.has(node.tagName) && pieces.length > 0) say("\n");
    if (node instanceof HTMLImageElement) {
      const address = node.getAttribute("src") ?? "";
      if (/^https?:\/\//.test(address)) pieces.push({ picture: address });
    }
    node.childNodes.forEach(read);
  }
  new DOMParser().parseFromString(html ?? "", "text/html").body.childNodes.forEach(read);
  return pieces;
}
