import type { MMKV } from 'react-native-mmkv';

import type { KeyValueStore } from './types';

export function wrapStore(store: MMKV): KeyValueStore {
  return {
    getString: (key) => store.getString(key),
    getBoolean: (key) => store.getBoolean(key),
    set: (key, value) => store.set(key, value),
    remove: (key) => void store.remove(key),
    getAllKeys: () => store.getAllKeys(),
    clearAll: () => store.clearAll(),
    subscribe: (onChange) => {
      const listener = store.addOnValueChangedListener(onChange);
      return () => listener.remove();
    },
  };
}
