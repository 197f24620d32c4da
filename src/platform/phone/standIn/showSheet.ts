import type { Question } from "./ask";
import { drawBeside } from "./drawBeside";
import Sheet from "./Sheet.vue";

/** Returns what takes the sheet away. */
export const showSheet = <Choice extends string>(
  question: Question<Choice>,
  onAnswer: (choice: Choice, input: string) => void,
): (() => void) => drawBeside(Sheet, { question, onAnswer });
