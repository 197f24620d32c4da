/**
 * Plans a picture of signs and dots as plain data and draws nothing itself. Each chance value
 * comes from one `pick` function, which a caller may replace to get a known result. The text is
 * joined from the very letters that are placed, so both agree.
 */
export interface CaptchaInput {
  /** "num" for digits alone. */
  type: string;
  /**
   * Not taken literally: below 6 gives four signs, from 6 on six.
   */
  length: number;
  /** Of the canvas, in px. */
  width: number;
  height: number;
}

type Colour = [red: number, green: number, blue: number];

export interface Captcha {
  text: string;
  letters: { letter: string; x: number; y: number; degrees: number; colour: Colour }[];
  dots: { x: number; y: number; colour: Colour }[];
}

/** A whole number between both bounds, either of them included. */
type Pick = (from: number, to: number) => number;

/**
 * Math.random() stays below 1, so the added 1 makes `to` reachable but never passed.
 */
const pickAtRandom: Pick = (from, to) => from + Math.floor(Math.random() * (to - from + 1));

const DIGITS = "1234567890";
const LETTERS = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";

/** What is to be drawn, and what it reads. */
export function planCaptcha(
  { type, length, width, height }: CaptchaInput,
  pick: Pick = pickAtRandom,
): Captcha {
  const signs = type === "num" ? DIGITS : LETTERS + DIGITS;
  const colour = (from: number, to: number): Colour => [
    pick(from, to),
    pick(from, to),
    pick(from, to),
  ];
  // The steps put the last sign at 3 * 27 + 15 = 96 or at 5 * 17 + 15 = 100, whatever the width of
  // the canvas is.
  const [count, step] = length >= 6 ? [6, 17] : [4, 27];

  const letters = Array.from({ length: count }, (_, place) => ({
    letter: signs.charAt(pick(0, signs.length - 1)),
    degrees: pick(-30, 30),
    colour: colour(80, 150),
    x: place * step + 15,
    y: Math.floor(height / 1.5),
  }));
  return {
    text: letters.map(({ letter }) => letter).join(""),
    letters,
    dots: Array.from({ length: 40 }, () => ({
      x: pick(0, width),
      y: pick(0, height),
      colour: colour(150, 200),
    })),
  };
}
