import { useSyncExternalStore } from 'react';

import { isRecord } from '@/content/records';

import { appStorage } from './appStorage';

function useEntry<Value>(key: string, read: () => Value): Value {
  const subscribe = (onChange: () => void) => appStorage.subscribe((changed) => changed === key && onChange());
  return useSyncExternalStore(subscribe, read, read);
}

/** A text of the plain store. */
export const useStoredText = (key: string) => useEntry(key, () => appStorage.getString(key));

/** What can't be read counts as not there. */
function parseRecord(text: string | undefined): unknown {
  try {
    const value: unknown = text && JSON.parse(text);
    return isRecord(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

function write(key: string, value: string | boolean | undefined) {
  if (value === undefined) appStorage.remove(key);
  else appStorage.set(key, value);
}

/** A true/false entry of the plain store and the function that changes it; the component follows every change. */
export function useStoredFlag(key: string) {
  const flag = useEntry(key, () => appStorage.getBoolean(key));
  return [flag, (value: boolean | undefined) => write(key, value)] as const;
}

/** The same for an entry that holds a record as JSON. */
export function useStoredRecord<Value extends object>(key: string) {
  const text = useStoredText(key);
  return [
    parseRecord(text) as Value | undefined,
    (value: Value | undefined) => write(key, value && JSON.stringify(value)),
  ] as const;
}
