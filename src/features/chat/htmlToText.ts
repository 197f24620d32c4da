import { emoji } from "../../common/emojiTable";

const BLOCKS = "p, div, li, tr, h1, h2, h3, h4, h5, h6, blockquote, pre";

const codeOf = (picture: Element) =>
  emoji.find(({ url }) => picture.getAttribute("src")?.endsWith(`/${url}`))?.code ?? "";

/** What HTML says: its lines, with codes for its emoji. Nothing in it runs or loads. */
export function htmlToText(html: string): string {
  const { body } = new DOMParser().parseFromString(html, "text/html");
  for (const hidden of body.querySelectorAll("script, style")) hidden.remove();
  for (const picture of body.querySelectorAll("img")) picture.replaceWith(codeOf(picture));
  for (const line of body.querySelectorAll("br")) line.replaceWith("\n");
  for (const block of body.querySelectorAll(BLOCKS)) block.append("\n");
  return (body.textContent ?? "").replace(/\s*\n\s*/g, "\n").trim();
}
