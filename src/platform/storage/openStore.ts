import { createMMKV } from 'react-native-mmkv';

import type { KeyValueStore, StoreOptions } from './types';
import { wrapStore } from './wrapStore';

export function openStore({ id, encryptionKey }: StoreOptions): KeyValueStore {
  return wrapStore(
    createMMKV(
      encryptionKey
        ? { id, encryptionKey, encryptionType: 'AES-256', compareBeforeSet: true }
        : { id, compareBeforeSet: true },
    ),
  );
}
