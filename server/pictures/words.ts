import type { Drawing } from "./shapes";

/** What a word in a picture's name stands for. The first that fits counts. */
export type Words<Meaning> = [RegExp, Meaning][];

export const find = <Meaning>(words: Words<Meaning>, name: string) =>
  words.find(([word]) => word.test(name))?.[1];

/**
 * What a subject says of its pictures, by their names without the ending, where `general.ts` doesn't guess them well. The
 * words count in all subjects, so write enough of the name:
 *
 *     export const pictures: Pictures = [
 *       [/^order-empty$/, () => object("package")], // a thing of fluent-emoji-flat
 *       [/^order-(paid|sent)$/, () => icon("truck", "#00c179")], // a line drawing of lucide
 *       [/^order-bg/, () => banner("shopping-bags", 750, 400)],
 *     ];
 */
export type Pictures = Words<(name: string) => Drawing>;
