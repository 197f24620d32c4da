/** Small values that outlive the app, read and written at once. */
export interface Storage<Values extends object> {
  /** Undefined when nothing is stored, or what is stored can't be read. */
  read<Key extends keyof Values & string>(key: Key): Values[Key] | undefined;
  write<Key extends keyof Values & string>(key: Key, value: Values[Key]): void;
  remove(key: keyof Values & string): void;
}

export function createStorage<Values extends object>(): Storage<Values> {
  return {
    read(key) {
      const text = localStorage.getItem(key);
      if (text === null) return undefined;
      try {
        return JSON.parse(text);
      } catch {
        return undefined;
      }
    },
    write(key, value) {
      localStorage.setItem(key, JSON.stringify(value));
    },
    remove(key) {
      localStorage.removeItem(key);
    },
  };
}
