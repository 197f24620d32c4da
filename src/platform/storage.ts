/** Small values that outlive the app, read and written at once. */
export interface Storage<Values extends object> {
  /** Undefined when nothing is stored, or what is stored can't be read. */
  read<Key extends keyof Values & string>(key: Key): Values[Key] | undefined;
  write<Key extends keyof Values & string>(key: Key, value: Values[Key]): void;
  remove(key: keyof Values & string): void;
}

export function createStorage<Values extends object>(): Storage<Values> {
  /** What a full phone has no room for lives as long as the app. */
  const unstored = new Map<string, string>();
  return {
    read(key) {
      const text = unstored.get(key) ?? localStorage.getItem(key);
      if (text === null) return undefined;
      try {
        return JSON.parse(text);
      } catch {
        return undefined;
      }
    },
    write(key, value) {
      const text = JSON.stringify(value);
      try {
        localStorage.setItem(key, text);
        unstored.delete(key);
      } catch {
        unstored.set(key, text);
      }
    },
    remove(key) {
      unstored.delete(key);
      localStorage.removeItem(key);
    },
  };
}
