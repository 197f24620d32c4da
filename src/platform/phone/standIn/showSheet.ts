import { createApp } from "vue";
import type { Question } from "./ask";
import Sheet from "./Sheet.vue";

/** Returns what takes the sheet away. */
export function showSheet<Choice extends string>(
  question: Question<Choice>,
  onAnswer: (choice: Choice, input: string) => void,
): () => void {
  const host = document.createElement("div");
  host.style.display = "contents"; // takes no room beside the app
  document.body.append(host);
  const sheet = createApp(Sheet, { question, onAnswer });
  sheet.mount(host);
  return () => {
    sheet.unmount();
    host.remove();
  };
}
