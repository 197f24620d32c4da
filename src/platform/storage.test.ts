/*
 * Runs the storage against a fake `localStorage` with limited room, to show that a value without
 * room lives only in memory.
 */
import { afterEach, expect, test, vi } from "vitest";
import { createStorage } from "./storage";

afterEach(() => void vi.unstubAllGlobals());

test("a full phone forgets at the next start, and not before", () => {
  // Counts the JSON text with its quotes: "short" takes 7 and just fits, "much longer" takes 13
  // and doesn't.
  let room = 7;
  const texts = new Map<string, string>();
  vi.stubGlobal("localStorage", {
    getItem: (key: string) => texts.get(key) ?? null,
    removeItem: (key: string) => texts.delete(key),
    setItem(key: string, text: string) {
      if (text.length > room) throw new DOMException("Full", "QuotaExceededError");
      texts.set(key, text);
    },
  });
  // Each call stands for a new start: empty memory over the same stored texts.
  const start = () => createStorage<{ draft: string }>();
  const storage = start();
  storage.write("draft", "short");
  storage.write("draft", "much longer");
  expect([storage.read("draft"), start().read("draft")]).toEqual(["much longer", "short"]);

  room = 100;
  storage.write("draft", "stored again");
  // Only a new start proves that the value reached `localStorage`, since the first storage could
  // answer from memory.
  expect(start().read("draft")).toBe("stored again");
  storage.remove("draft");
  expect(storage.read("draft")).toBeUndefined();
});
