import type { KeyValueStore } from '@/platform/storage/types';

export interface StorageAdapter {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/** Lets what expects an asynchronous storage write into a key-value store, or into one that has yet to be opened. */
export function createStorageAdapter(target: KeyValueStore | (() => Promise<KeyValueStore>)): StorageAdapter {
  const open = async () => (typeof target === 'function' ? target() : target);
  return {
    getItem: async (key) => (await open()).getString(key) ?? null,
    setItem: async (key, value) => (await open()).set(key, value),
    removeItem: async (key) => (await open()).remove(key),
  };
}
