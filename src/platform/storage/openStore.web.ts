import { createMMKV } from 'react-native-mmkv';

import type { KeyValueStore, StoreOptions } from './types';
import { wrapStore } from './wrapStore';

/**
 * Browsers can't encrypt a store. They only run against the local hotel company, whose tokens open nothing else, so
 * both stores lie in the page's local storage and a guest stays signed in over a reload.
 */
export function openStore({ id }: StoreOptions): KeyValueStore {
  return wrapStore(createMMKV({ id }));
}
