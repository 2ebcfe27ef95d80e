import { createMMKV } from 'react-native-mmkv';

import type { KeyValueStore, StoreOptions } from './types';
import { wrapStore } from './wrapStore';

/** An encrypted store can't compare. Development builds for iPhones end when one is asked to. */
export function openStore({ id, encryptionKey }: StoreOptions): KeyValueStore {
  return wrapStore(
    createMMKV(encryptionKey ? { id, encryptionKey, encryptionType: 'AES-256' } : { id, compareBeforeSet: true }),
  );
}
