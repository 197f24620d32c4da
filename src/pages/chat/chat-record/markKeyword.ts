const COLOUR = "#00C179";

/** Colours the first place where the text of some HTML holds the keyword. Tags stay as they are. */
export function markKeyword(html: string, keyword: string): string {
  if (!keyword) return html;
  const { body } = new DOMParser().parseFromString(html, "text/html");
  const texts = document.createTreeWalker(body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const text = texts.currentNode as Text;
    const place = text.data.indexOf(keyword);
    if (place < 0) continue;
    const found = text.splitText(place);
    found.splitText(keyword.length);
    const mark = document.createElement("font");
    mark.setAttribute("color", COLOUR);
    found.replaceWith(mark);
    mark.append(found);
    break;
  }
  return body.innerHTML;
}
