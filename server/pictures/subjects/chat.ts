import { emoji } from "../emoji";
import { doorSign, type Drawing, object } from "../shapes";
import type { Pictures } from "../words";

function emojiPicture(place: number): Drawing {
  const name = emoji[place - 1] ?? "slightly-smiling-face";
  return /^\p{Script=Han}$/u.test(name) ? doorSign(name) : object(name);
}

export const pictures: Pictures = [[/^emoji_\d+$/, (name) => emojiPicture(Number(name.slice(6)))]];
