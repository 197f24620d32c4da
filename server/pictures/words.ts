import type { Drawing } from "./shapes";

/** What a word in a picture's name stands for. The first that fits counts. */
export type Words<Meaning> = [RegExp, Meaning][];

export const find = <Meaning>(words: Words<Meaning>, name: string) =>
  words.find(([word]) => word.test(name))?.[1];

/** The pictures of a subject, by their names without the ending. */
export type Pictures = Words<(name: string) => Drawing>;
