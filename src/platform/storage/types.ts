/** Text by key. It survives restarts and is not encrypted. */
export interface KeyValueStore {
  get(key: string): string | undefined;
  set(key: string, value: string): void;
  remove(key: string): void;
  keys(): string[];
}

/** Stores of different names never share a key. */
export type OpenStore = (name: string) => KeyValueStore;
