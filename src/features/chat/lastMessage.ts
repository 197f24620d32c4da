import { emoji } from "@/common/emojiTable";

export interface MessagePart {
  type: "text" | "emoji";
  /** The text, or the picture's file name. */
  msg: string;
}

const urls = new Map(emoji.map(({ code, url }) => [code, url]));

/** Parts a text at its emoji codes. Other words in brackets stay text. */
export const messageParts = (text: string): MessagePart[] =>
  text
    .split(/(\[.+?\])/)
    .filter(Boolean)
    .map((part) => {
      const url = urls.get(part);
      return url ? { type: "emoji", msg: url } : { type: "text", msg: part };
    });
