export interface KeyValueStore {
  getString(key: string): string | undefined;
  getBoolean(key: string): boolean | undefined;
  set(key: string, value: string | boolean): void;
  remove(key: string): void;
  getAllKeys(): string[];
  clearAll(): void;
  /** Calls back with the key of every changed entry; gives the function that ends it. */
  subscribe(onChange: (key: string) => void): () => void;
}

export interface StoreOptions {
  id: string;
  /** 32 hexadecimal digits; the store is then written encrypted with AES-256. Browsers keep such a store in memory. */
  encryptionKey?: string;
}
